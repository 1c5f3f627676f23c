/*
 * Lets the user pick a role and cities for a phone number from the previous screen, then sends all
 * three to the server. The lists come from one request pair, and the choice lives in a single
 * state that withRole and withCity replace with a new object on each tap. Both sections are drawn
 * by the same Chips component, which knows nothing of the rules between roles and cities. A
 * successful add leaves this screen and the phone screen together.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { Answered } from '../../../ui/Answered';
import { FootButton } from '../../../ui/FootButton';
import { NavBar } from '../../../ui/headers/NavBar';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { useAnswer } from '../../../ui/useAnswer';
import { useSubmit } from '../../../ui/useSubmit';
import { addPassportAccount, fetchRolesAndCities } from './api';
import { type RoleAndCities, withCity, withRole } from './roleAndCities';

interface Params {
  accountInfo?: { phone?: string; roleId?: number; cityId?: number[] };
  isAdd?: boolean;
}

/**
 * Adds this route's entry to the host's ScreenParams by declaration merging. The key must match
 * the name given to history.push and ScreenProps.
 */
declare module '@zv/host' {
  interface ScreenParams {
    SelectRoleAndCity: Params;
  }
}

/** Chooses the new account's role and cities. */
export function SelectRoleAndCity({ history, params }: ScreenProps<'SelectRoleAndCity'>) {
  // Only accountInfo may be absent; params itself must be an object. Without accountInfo the
  // screen starts with an empty phone, no role and no cities.
  const { phone = '', roleId: firstRole, cityId: firstCities = [] } = params.accountInfo ?? {};
  // Role and cities share one state because the role limits the cities. With cities [5, 9], a tap
  // on role 2 keeps [5], and a tap on city 9 then gives [9] instead of adding it.
  const [chosen, setChosen] = useState<RoleAndCities>({ roleId: firstRole, cityIds: firstCities });
  const { roleId, cityIds } = chosen;
  // Both lists arrive as one pair, or as undefined if either call was refused, so roles are never
  // offered without cities.
  const offer = useAnswer(fetchRolesAndCities, []);

  const [add, busy] = useSubmit(async () => {
    // Repeats the button's own condition. It also narrows roleId to a number for the request
    // below.
    if (roleId === undefined || cityIds.length === 0) return;
    // The server call takes the cities as one string in the order of choice, so [9, 5] is sent as
    // '9,5'.
    const request = addPassportAccount({ phone, roleId, cityIds: cityIds.join(',') });
    // On false the screen stays as it is, with the choice kept for another try. addPassportAccount
    // has dealt with the reason by then.
    if (!(await loadingToast.during(request))) return;
    shortToast('添加成功', { position: 'center', duration: 1400 });
    // Two steps back skip the phone screen and land on the one that opened it. doRefresh travels
    // along as a param for that screen.
    history.go(-2, { doRefresh: true });
  });

  return (
    <View style={blocks.page}>
      <NavBar navTitle="账号管理" onLeftPress={() => history.goBack()} />
      <View style={styles.person}>
        <PhonePicture />
        <Text style={styles.phone}>{phone}</Text>
      </View>
      <Answered asked={offer}>
        {([roles, cities]) => (
          <ScrollView style={styles.choices}>
            <Chips
              title="角色"
              role="radio"
              options={roles.map(({ id, value }) => ({ id, name: value }))}
              chosen={roleId === undefined ? [] : [roleId]}
              onPress={id => setChosen(before => withRole(before, id))}
            />
            <Chips
              title="城市"
              role="checkbox"
              options={cities}
              chosen={cityIds}
              onPress={id => setChosen(before => withCity(before, id))}
            />
          </ScrollView>
        )}
      </Answered>
      <FootButton
        title="添加账号"
        disabled={busy}
        incomplete={roleId === undefined || cityIds.length === 0}
        onPress={add}
      />
    </View>
  );
}

interface ChipsProps {
  title: string;
  role: 'radio' | 'checkbox';
  /**
   * The shape that both lists share. Cities fit as they are, while roles hold their label in
   * `value` and are mapped by the caller.
   */
  options: { id: number; name: string }[];
  chosen: readonly number[];
  /**
   * Gets the id only. Whether a tap replaces, adds or removes is decided by withRole and withCity,
   * so a radio group is exclusive through its data, not through this component.
   */
  onPress: (id: number) => void;
}

const Chips = ({ title, role, options, chosen, onPress }: ChipsProps) => (
  <View style={styles.section}>
    <Text style={blocks.title}>{title}</Text>
    <View style={styles.chips}>
      {options.map(({ id, name }) => {
        // The same test serves both kinds, since the single role is passed as a list of one or
        // none.
        const isChosen = chosen.includes(id);
        return (
          <Pressable
            key={id}
            accessibilityRole={role}
            accessibilityState={{ checked: isChosen }}
            style={({ pressed }) => [styles.chip, isChosen && styles.chosen, pressed && styles.pressed]}
            onPress={() => onPress(id)}
          >
            <Text style={[styles.chipText, isChosen && styles.chosenText]}>{name}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

const PhonePicture = () => (
  <Svg width={20} height={28} viewBox="0 0 20 28" fill="none">
    <Rect x={1} y={1} width={18} height={26} rx={3} stroke={color.theme} strokeWidth={1.6} />
    <Path d="M8 23.500h4" stroke={color.theme} strokeWidth={1.6} strokeLinecap="round" />
  </Svg>
);

const styles = StyleSheet.create({
  person: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    backgroundColor: '#FFFFFF',
  },
  phone: { fontSize: 18, fontVariant: ['tabular-nums'], color: color.fontColor },
  choices: { flex: 1 },
  section: { marginTop: 10, padding: 15, gap: 12, backgroundColor: '#FFFFFF' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 15, columnGap: '4.3%' },
  chip: {
    width: '21.7%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    // Leaves room for four characters in one line on small phones.
    paddingHorizontal: 1,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: 'rgba(205,205,205,1)',
  },
  chosen: { borderColor: color.theme },
  pressed: { opacity: 0.6 },
  chipText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: color.fontColor },
  chosenText: { color: '#0B8F43' },
});
