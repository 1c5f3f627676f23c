/*
 * Draws the fields of an appeal and reports each edit upwards; the draft itself is held by the
 * caller. The names given to `form.row` tie each title to the rule for its field, and the money
 * field takes part only while the outcome is "adjust". Below the picture title a hint states the
 * limits and, for fines that have evidence tips, opens them in a dialog whose open state is the
 * only state kept here.
 */
import { DialogView, Icon } from '@zvrn/sumac';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { halfWidth } from '../../core/format/numbers';
import { CountedInput } from '../../ui/form/CountedInput';
import { FieldTitle } from '../../ui/form/FieldTitle';
import type { useForm } from '../../ui/form/useForm';
import { SectionCard } from '../../ui/SectionCard';
import { fitted } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { ImageUploader } from '../../ui/upload/ImageUploader';
import type { UploadBody } from '../../ui/upload/uploadImage';
import type { FineRecord } from './api';
import {
  type AppealDraft,
  evidenceTips,
  type Field,
  longestReason,
  mostPictures,
  outcomes,
} from './appealForm';
import { dialogStyles } from './useFineConfirmation';

interface Props {
  /**
   * Used only by the picture hint, for the tips and the dialog's title.
   */
  fine: FineRecord;
  form: ReturnType<typeof useForm<Field>>;
  draft: AppealDraft;
  /**
   * Gets only the fields that changed, so the caller must merge them into the draft and not
   * replace it.
   */
  onChange: (change: Partial<AppealDraft>) => void;
}

/** What the supplier says against a fine. */
export function AppealCard({ fine, form, draft, onChange }: Props) {
  // The list built from `held` replaces `draft.pictures` as a whole. A picture without a `fid`
  // keeps its place as an empty text, so the draft has as many entries as there are pictures held.
  // Spreading the false that comes from any outcome other than "adjust" adds no props, so the
  // result's title is then tied to no field. The money text passes through `halfWidth` before it
  // is stored, and the input shows the stored form.
  return (
    <SectionCard title="申诉信息">
      <FieldTitle {...form.row('reason', `请填写，最多${longestReason}字`)}>申诉原因</FieldTitle>
      <View style={styles.field}>
        <CountedInput
          accessibilityLabel="申诉原因"
          placeholder="输入申诉内容"
          longest={longestReason}
          style={styles.reason}
          value={draft.appealReason}
          onChange={appealReason => onChange({ appealReason })}
        />
      </View>
      <FieldTitle {...form.row('pictures', '请上传图片')}>上传申诉凭证</FieldTitle>
      <PictureHint fine={fine} />
      <ImageUploader
        multiple
        limit={mostPictures}
        maxSize={2048}
        size={72}
        onChange={(_changed, held) =>
          onChange({ pictures: held.map(picture => (picture as UploadBody).data?.fid ?? '') })
        }
      />
      <FieldTitle {...(draft.outcome === 'adjust' && form.row('money', '扣款金额只能为正整数'))}>
        处理结果
      </FieldTitle>
      <View style={styles.outcomes} accessibilityRole="radiogroup">
        {outcomes.map(({ key, label }) => {
          // Drives both the look and the state announced to screen readers. Leaving "adjust"
          // removes the money input but does not clear `modifyMoney`, so the amount is there again
          // when the user returns to it.
          const isChosen = key === draft.outcome;
          return (
            <Pressable
              key={key}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              style={[styles.outcome, isChosen && styles.chosen]}
              onPress={() => onChange({ outcome: key })}
            >
              <Text style={[styles.outcomeText, isChosen && styles.chosenText]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
      {draft.outcome === 'adjust' && (
        <TextInput
          accessibilityLabel="调整的扣款金额"
          placeholder="输入调整的扣款金额"
          placeholderTextColor={color.grayT}
          keyboardType="number-pad"
          style={[styles.field, styles.money]}
          value={draft.modifyMoney}
          onChangeText={text => onChange({ modifyMoney: halfWidth(text) })}
        />
      )}
    </SectionCard>
  );
}

/** What can be uploaded, and for some fines what counts as evidence. */
function PictureHint({ fine }: { fine: FineRecord }) {
  // The dialog stays in the tree and is shown by this flag. A tap on the mask does not close it;
  // its confirm and close callbacks both reset the flag.
  const [isOpen, setOpen] = useState(false);
  // Without tips the icon is left out, and with it the only way to open the dialog. The 2M in the
  // hint is written out by hand, apart from the uploader's `maxSize`, so a new limit has to be
  // entered in both places; the number of pictures is shared.
  const tips = evidenceTips(fine);
  return (
    <View style={styles.hint}>
      <Text style={styles.hintText}>每张图片大小不超过2M，最多{mostPictures}张，支持jpg、png格式</Text>
      {tips && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="凭证要求"
          hitSlop={14}
          onPress={() => setOpen(true)}
        >
          <Icon icon="icon_information_circle_filled" size={16} color={color.statusOrange} />
        </Pressable>
      )}
      <DialogView
        visible={isOpen}
        maskClosable={false}
        title={fine.groupName ?? ''}
        content={tips}
        options="confirm"
        styles={dialogStyles}
        onConfirm={() => setOpen(false)}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * `field` frames both the reason box and the money input. `money` comes after it and sets the
 * vertical padding to 0, which leaves its 44 of height to the text. The outcomes grow from the
 * width of their labels, so a longer label gets a wider button.
 */
const styles = StyleSheet.create({
  field: { padding: 10, borderWidth: 1, borderRadius: 4, borderColor: '#D8D8D8', backgroundColor: '#F4F4F4' },
  reason: { height: 85, fontSize: 15 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  hintText: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: color.statusOrange },
  outcomes: { flexDirection: 'row', gap: 10 },
  outcome: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#F4F4F4',
  },
  chosen: { backgroundColor: color.theme },
  outcomeText: { ...fitted(18), color: '#666666' },
  chosenText: { color: '#FFFFFF' },
  money: { height: 44, paddingVertical: 0, fontSize: 15, color: color.fontColor },
});
