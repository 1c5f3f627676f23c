/*
 * Collects and sends the application for one type of promotion. Typed texts and chosen options
 * live together in `entered`, which `change` updates part by part, and `choice` and `input` draw
 * the rows bound to it. Submitting checks the entries, sends what `applicationOf` builds from
 * them, and on success empties the form before it opens the list. The options come from the parent
 * and may still be loading or have failed.
 */
import type { History } from '@zv/host';
import { Alert } from '@zv/phone';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { withoutBlanks } from '../../core/format/numbers';
import type { Option } from '../../ui/DropDownSelectList';
import { FootButton } from '../../ui/FootButton';
import { ChoicesSheet } from '../../ui/overlays/ChoiceSheet';
import type { Asked } from '../../ui/useAnswer';
import { useSubmit } from '../../ui/useSubmit';
import { submitMarketActivity } from './api';
import { applicationOf, type Entered, mistakeIn, nothingEntered, type PromotionType } from './application';

/**
 * Leaves out the two fields that hold lists of options, so `input` can't be given a value that a
 * `TextInput` doesn't take.
 */
type TextField = Exclude<keyof Entered, 'cities' | 'classes'>;

/**
 * The rows follow the order given here. As a `Record` over `PromotionType`, it won't compile if a
 * type is added without its fields.
 */
const figures: Record<PromotionType, [label: string, field: TextField][]> = {
  1: [
    ['活动赠品:', 'promotion1Purpose'],
    ['预计数量:', 'promotion1Num'],
  ],
  2: [
    ['费用预算:', 'promotion2Budget'],
    ['发券数量:', 'promotion2Num'],
  ],
};

interface Props {
  history: History;
  promotionType: PromotionType;
  cities: Asked<Option[]>;
  categories: Asked<Option[]>;
}

/**
 * Adds to the host's own table of parameters, so that the `push` to `MarketList` below is checked.
 * It has no effect at run time.
 */
declare module '@zv/host' {
  interface ScreenParams {
    MarketList: { refresh?: boolean };
  }
}

/** The application for one type of promotion. */
export function MarketApplyForm({ history, promotionType, cities, categories }: Props) {
  const [entered, setEntered] = useState(nothingEntered);
  // One value serves both sheets, so they can't be open together; undefined means that both are
  // closed.
  const [openList, setOpenList] = useState<'cities' | 'classes'>();
  // Merges into the newest state and not into the one of this render, so two changes in quick
  // succession don't undo each other.
  const change = (part: Partial<Entered>) => setEntered(before => ({ ...before, ...part }));

  const [submit, busy] = useSubmit(
    async () => {
      const mistake = mistakeIn(entered);
      if (mistake) return Alert.alert(mistake);
      // A falsy result ends the attempt here with the entries kept, so the user can correct them
      // or try again.
      if (!(await loadingToast.during(submitMarketActivity(applicationOf(promotionType, entered))))) return;
      shortToast('提交成功');
      // An empty form can't be sent again by another tap.
      setEntered(nothingEntered);
      history.push('MarketList', { refresh: true });
      return true;
    },
    { asksAgain: true },
  );

  const choice = (list: 'cities' | 'classes', label: string, hint: string, asked: Asked<Option[]>) => (
    <>
      <Pressable
        accessibilityRole="button"
        style={styles.row}
        onPress={() => {
          // A list that failed to load is requested again, so that the user needn't leave the form.
          if (!asked.isWaiting && !asked.answer) void asked.reload();
          // The sheet opens even without options. It gets `asked` as well as the list, so it can
          // follow a request that is still running.
          setOpenList(list);
        }}
      >
        <Text style={styles.label}>{label}</Text>
        <Text style={[styles.value, entered[list].length === 0 && styles.hint]}>
          {entered[list].map(({ name }) => name).join(',') || hint}
        </Text>
      </Pressable>
      <ChoicesSheet
        visible={openList === list}
        isMultiple={list === 'cities'}
        options={asked.answer ?? []}
        asked={asked}
        chosen={entered[list].map(({ id }) => id)}
        onCancel={() => setOpenList(undefined)}
        onConfirm={chosen => {
          setOpenList(undefined);
          // The confirmed choice replaces the earlier one completely, whereas cancelling leaves
          // `entered` untouched.
          change({ [list]: chosen });
        }}
      />
    </>
  );
  // Called as a function and not used as a component: a component declared in here would be a new
  // type on each render, so the field would be mounted anew and lose the focus at every key.
  // Blanks are removed from what is typed except in `promotion1Purpose`, where words may need
  // them.
  const input = (field: TextField, label: string, placeholder: string) => (
    <View key={field} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        placeholder={placeholder}
        placeholderTextColor="#999999"
        keyboardType={field === 'contactTel' ? 'phone-pad' : 'default'}
        style={styles.value}
        value={entered[field]}
        onChangeText={text => change({ [field]: field === 'promotion1Purpose' ? text : withoutBlanks(text) })}
      />
    </View>
  );

  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        {choice('cities', '活动城市:', '请选择活动城市', cities)}
        {choice('classes', '推广品类:', '请选择活动品类', categories)}
        {input('contactTel', '手机号码:', '请输入手机号')}
        <View style={styles.figures}>
          {figures[promotionType].map(([label, field]) => input(field, label, '请填写'))}
        </View>
      </ScrollView>
      <FootButton title="提交" disabled={busy} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: '#D8D8D8',
    backgroundColor: '#FFFFFF',
  },
  label: { fontSize: 15, color: '#262626' },
  value: {
    flex: 1,
    minHeight: 44,
    paddingVertical: 11,
    textAlign: 'right',
    fontSize: 15,
    lineHeight: 21,
    color: '#262626',
  },
  hint: { color: '#999999' },
  figures: { marginTop: 8 },
});
