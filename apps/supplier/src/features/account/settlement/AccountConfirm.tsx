/*
 * Puts the present and the requested settlement account next to each other and sends the
 * supplier's answer. Both come from one record: bankNo is the value before the change and its twin
 * bankNoNew the value after it. Either answer runs the same submit function, which sends it, tells
 * the outcome and lets the owner reload. The licence pictures can be enlarged in a preview that
 * this screen opens and closes itself.
 */
import type { ScreenProps } from '@zv/host';
import { PicturePreview, Thumbnail } from '@zv/pictures';
import { loadingToast } from '@zv/toasts';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { pictureUrl } from '../../../core/config/addresses';
import { ChangeAnswers } from '../../../ui/change/ChangeAnswers';
import { ChangeBlock } from '../../../ui/change/ChangeBlock';
import { tellAnswered } from '../../../ui/change/tellAnswered';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useSubmit } from '../../../ui/useSubmit';
import { AccountRow } from './AccountRows';
import { type BankAccount, type SettlementAccountInfo, settleConfirmService } from './api';

/**
 * Each name needs a twin ending in New on the record, because the rendering builds that key from
 * it. The order is the order on screen.
 */
const rows: [title: string, field: keyof BankAccount][] = [
  ['开户行号', 'bankNo'],
  ['开户企业名称', 'accountName'],
  ['账号', 'account'],
  ['开户行省份', 'province'],
  ['开户行城市', 'city'],
  ['开户银行', 'bankName'],
  ['开户行名称', 'bankBranch'],
];

/**
 * The router's props are partial, so history may be absent when another component embeds this
 * view.
 */
interface Props extends Partial<ScreenProps> {
  /** Missing when the router opens this screen. Then there is nothing to answer. */
  confirmData?: SettlementAccountInfo;
  /**
   * Called after an answer has gone through, so that the owner can fetch the new state.
   */
  reloadData?: () => void;
}

/**
 * Shows a change of the settlement account, with each value before and after it. The supplier accepts or
 * refuses it.
 */
export function AccountConfirm({ history, confirmData, reloadData }: Props) {
  // The address of the enlarged picture. Empty means closed, because the preview then gets an
  // empty list.
  const [previewUrl, setPreviewUrl] = useState('');
  // Without data the rows still appear, only without values, and the answers are disabled.
  const info = confirmData ?? {};

  // True accepts and false refuses. If the awaited request throws, neither the message nor the
  // reload follows, so a failed answer isn't reported as given.
  const [answer, busy] = useSubmit(async (isAgreed: boolean) => {
    const request = isAgreed ? settleConfirmService.confirm() : settleConfirmService.reject();
    await loadingToast.during(request);
    tellAnswered(isAgreed);
    reloadData?.();
  });

  // A plain function that returns elements. As a component defined in here it would be a new type
  // on each render, and React would mount the thumbnails again. Without a picture the box stays
  // empty and can't be pressed.
  const licence = (label: string, picture?: string | null) => (
    <View style={styles.licence}>
      <Text style={blocks.grey}>{label}</Text>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={`${label}的开户许可证`}
        disabled={!picture}
        onPress={() => setPreviewUrl(pictureUrl(picture))}
      >
        <Thumbnail source={picture ? { uri: pictureUrl(picture) } : undefined} style={styles.thumbnail} />
      </Pressable>
    </View>
  );

  return (
    <View style={blocks.page}>
      <ZVHeader title="结算账户变更确认" onPressLeft={() => history?.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.city}>
          <AccountRow title="修改城市" value={info.cityIdName ?? ''} />
        </View>
        {rows.map(([title, field]) => (
          <View key={title}>
            <Text style={[blocks.grey, styles.title]}>{title}</Text>
            <ChangeBlock
              lines={[
                { label: '修改前', value: info[field] },
                { label: '修改后', value: info[`${field}New`], colour: '#005EFF' },
              ]}
            />
          </View>
        ))}
        <Text style={[blocks.grey, styles.title]}>开户许可证电子版</Text>
        <View style={styles.licences}>
          {licence('修改前', info.accountPic)}
          {licence('修改后', info.accountPicNew)}
        </View>
      </ScrollView>
      <ChangeAnswers
        change={confirmData}
        refusal={{ look: 'outlined', style: styles.refusal, textStyle: styles.refusalText }}
        disabled={busy || !confirmData}
        onRefuse={() => void answer(false)}
        onAgree={() => void answer(true)}
      />
      <PicturePreview pictures={previewUrl ? [previewUrl] : []} onClose={() => setPreviewUrl('')} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 12 },
  city: { backgroundColor: '#FFFFFF' },
  title: { paddingHorizontal: 15, paddingTop: 12, paddingBottom: 6 },
  licences: { flexDirection: 'row', gap: 24, padding: 15, backgroundColor: '#FFFFFF' },
  licence: { gap: 8 },
  refusal: { borderColor: '#999999' },
  refusalText: { color: '#515254' },
  thumbnail: { width: 100, height: 100, borderRadius: 4, backgroundColor: '#F5F6F7' },
});
