/*
 * Collects the amount, a picture of the order and a remark for a visit that ended in a deal, and
 * submits them. The three values are local state, and the rules and the record are built from them
 * again on each render. The rules go to useForm, which also supplies the props that tie a field to
 * its rule by name. useVisitRecord receives the check, the finished record and the server call,
 * and returns the submit handler and a busy flag for the button.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { halfWidth } from '../../core/format/numbers';
import { ActionButton } from '../../ui/ActionButton';
import { ErrorInputItem } from '../../ui/form/ErrorInputItem';
import { FieldTitle } from '../../ui/form/FieldTitle';
import { useForm } from '../../ui/form/useForm';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';
import { Uploader } from '../../ui/upload/Uploader';
import { useUploading } from '../../ui/upload/useUploading';
import { type VisitTask, visitNodeService } from './api';
import { moneyLeft, moneyOf, moneyTyped } from './dealMoney';
import { AddOrderPicture, WarningIcon } from './pictures';
import { mistakeInRemark, Remark } from './Remark';
import { useVisitRecord } from './useVisitRecord';

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * The visit's id is all that the caller passes; it becomes the id of the submitted deal.
     */
    VisitDeal: { taskID: VisitTask['id'] };
  }
}

/** 成交: the form for what a visited merchant has ordered. */
export function VisitDeal({ history, params }: ScreenProps<'VisitDeal'>) {
  // The picture block has 15 points of padding on either side, so the uploader and its placeholder
  // are 30 narrower than the window: 345 in a window of 375.
  const { width } = useWindowDimensions();
  // Kept as text for the input. Typing goes through halfWidth and moneyTyped, leaving the field
  // applies moneyLeft, and moneyOf makes the number that is checked and sent.
  const [price, setPrice] = useState('');
  // The uploaded file's id, not an address. It goes back to an empty string when the uploader
  // reports no file, which makes the picture rule fail again.
  const [clientImg, setClientImg] = useState('');
  const [remark, setRemark] = useState('');

  // An empty string stands for no mistake here, because the rule below and the field's title both
  // need a string.
  const remarkMistake = mistakeInRemark(remark) ?? '';
  // A rule holds the condition that makes the form wrong, the text for it and the field's name.
  // The names must match those given to form.row below. With a remark of 101 characters, the third
  // rule applies with the text 备注最多100字.
  const form = useForm([
    [moneyOf(price) === 0, '成交金额不能为空或者0', 'price'],
    [!clientImg, '请上传商户下单完成页', 'picture'],
    [remarkMistake !== '', remarkMistake, 'remark'],
  ]);
  // Joined with the submit's own flag on the button, since the picture's id is not in clientImg
  // until the upload has ended.
  const isUploading = useUploading();
  // Uses the same moneyOf as the first rule, so the amount that was checked is the amount that is
  // sent.
  const deal = { id: params.taskID, dealMoney: moneyOf(price), imageUrl: clientImg, remark };
  // The record carries dealStatus 1 in addition, the value that VisitCard reads as a deal. The
  // server call gets the deal without it.
  const [submitDealMoney, busy] = useVisitRecord(history, form.check, { ...deal, dealStatus: 1 }, () =>
    visitNodeService.submitDeal(deal),
  );

  return (
    <View style={blocks.page}>
      <SCMHeader title="添加商户下单图" onPressLeft={() => history.goBack()} />
      <ScrollView {...form.page} contentContainerStyle={styles.content}>
        <FieldTitle {...form.row('picture', '请上传图片')} style={[blocks.grey, styles.tip]}>
          请拍照或上传商户下单完成页
        </FieldTitle>
        <View style={styles.picture}>
          <Uploader
            width={width - 30}
            value={clientImg}
            onChange={fileId => setClientImg(fileId ?? '')}
            placeholder={<AddOrderPicture width={width - 30} />}
          />
        </View>
        <Text style={[blocks.grey, styles.tip]}>请输入商家下单金额</Text>
        <ErrorInputItem
          {...form.row('price', '成交金额不能为空或者0')}
          keyboardType="decimal-pad"
          maxLength={10}
          textAlign="right"
          placeholder="0.00"
          extra="元"
          value={price}
          onChange={text => setPrice(moneyTyped(halfWidth(text)))}
          onBlur={() => setPrice(moneyLeft)}
        >
          金额
        </ErrorInputItem>
        <View style={styles.note}>
          <WarningIcon />
          <Text style={[blocks.grey, styles.noteText]}>为方便对您的业绩进行统计避免遗漏，请认真填写</Text>
        </View>
        <Remark
          {...form.row('remark', remarkMistake)}
          placeholder="请输入备注"
          value={remark}
          onChange={setRemark}
        />
        <ActionButton
          title="提交"
          style={styles.submit}
          busy={isUploading || busy}
          onPress={submitDealMoney}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  tip: { paddingHorizontal: 15, paddingTop: 14, paddingBottom: 8 },
  picture: { padding: 15, backgroundColor: '#FFFFFF' },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 15, paddingTop: 10 },
  noteText: { flex: 1, fontSize: 13 },
  submit: { marginHorizontal: 15, marginTop: 20 },
});
