/*
 * Shows the recorded outcome of a visit, read-only and entirely from the route params, without a
 * request of its own. Whether it was a deal follows from the amount, so VisitList passes just the
 * remark for a visit without one. The order picture appears as a thumbnail that opens in a dialog
 * when pressed.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { Thumbnail } from '@zv/pictures';
import { Image, Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { pictureUrl } from '../../core/config/addresses';
import { unitPrice } from '../../core/format/decimals';
import { Field } from '../../ui/Field';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import type { VisitTask } from './api';

/**
 * Lets the dialog's content take the full width, so that the picture isn't limited by the dialog's
 * default layout.
 */
const previewStyle = {
  styles: {
    header: { fontSize: 16, color: appTheme.$color_text_base, textAlign: 'center', paddingBottom: 17 },
    body: { paddingHorizontal: 2, paddingTop: 2 },
    innerContainer: { width: '100%' },
  },
} as const;

/** The picture in a dialog. The dialog takes 80% of the window's height, and its button 91 points of that. */
function Enlarged({ source }: { source: { uri: string } }) {
  // In a window 800 points high the picture gets 0.8 * 800 - 91 = 549. As a component of its own
  // it can use the hook, so the height follows when the window changes while the dialog is open.
  const height = 0.8 * useWindowDimensions().height - 91;
  return <Image source={source} style={{ width: '99%', height }} resizeMode="contain" />;
}

/**
 * Takes a file id, which pictureUrl turns into an address. Thumbnail and dialog share that one
 * source.
 */
function OrderPicture({ imageUrl }: { imageUrl: string }) {
  const source = { uri: pictureUrl(imageUrl) };
  const enlarge = () =>
    Modal.alert('', <Enlarged source={source} />, [{ text: '关闭', style: { fontSize: 15 } }], previewStyle);
  return (
    <Pressable accessibilityRole="imagebutton" accessibilityLabel="查看图片" onPress={enlarge}>
      <Thumbnail source={source} style={styles.picture} resizeMode="contain" />
    </Pressable>
  );
}

/**
 * The amount and the picture are optional in VisitTask, so a record with nothing but a remark fits
 * as well.
 */
type Params = Pick<VisitTask, 'dealMoney' | 'imageUrl' | 'remark'>;

declare module '@zv/host' {
  interface ScreenParams {
    VisitDealDetail: Params;
  }
}

/** The outcome of a visit. */
export function VisitDealDetail({ history, params }: ScreenProps<'VisitDealDetail'>) {
  const { dealMoney, imageUrl, remark } = params;
  // Both tests are needed. A missing amount becomes NaN, which differs from 0, and is caught by
  // Boolean; the text '0.00' is truthy and is caught by Number. So undefined, null, 0 and '0.00'
  // all show 未成交, and '12.50' shows the deal.
  const isDeal = Number(dealMoney) !== 0 && Boolean(dealMoney);
  return (
    <View style={blocks.page}>
      <SCMHeader title="成交详情" onPressLeft={() => history.goBack()} />
      <ScrollView>
        <SectionCard title={isDeal ? '成交详情' : '未成交'}>
          {isDeal && (
            <>
              <Text style={blocks.grey}>商品下单完成图</Text>
              {imageUrl ? <OrderPicture imageUrl={imageUrl} /> : null}
              <Field isApart label="商户下单金额">
                ￥{unitPrice(dealMoney)}
              </Field>
            </>
          )}
          <Text style={blocks.grey}>备注</Text>
          <Text style={blocks.text}>{remark}</Text>
        </SectionCard>
      </ScrollView>
    </View>
  );
}

/**
 * The fixed height keeps the card's layout steady whatever the picture's proportions, as contain
 * fits it inside.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 178, borderWidth: 1, borderColor: '#D7D8D9' },
});
