import { Alert } from '@zv/legacy-kit';
import { userActed } from '@zv/phone';
import { loadingToast } from '@zv/toasts';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Keyboard, Platform, StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { EntrySheet } from '../../ui/overlays/EntrySheet';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { useSubmit } from '../../ui/useSubmit';
import type { QuoteRequest, SpInfoItem } from './api';
import { PriceField } from './PriceField';
import { mistakeIn, noPrices, priceLabels, priceText, totalOf } from './priceEntry';

export interface PriceModalHandle {
  showModal: (item: SpInfoItem) => void;
  closeModal: () => void;
}

interface Props {
  ref?: Ref<PriceModalHandle>;
  /** Whether the bid has ended since the sheet opened. A price would then use up one of the day's quotes. */
  isBidOver: (item: SpInfoItem) => boolean;
  /** Resolves with whether the server took the quote, and tells the user of a refusal. */
  submitQuotation: (quote: QuoteRequest) => Promise<boolean>;
  /** Reloads the goods: after a lost answer they show whether the quote has arrived. */
  showGoods: () => Promise<void>;
}

const alertTime = 3000;

/** The sheet on which a price is typed and sent. */
export function PriceModal({ ref, isBidOver, submitQuotation, showGoods }: Props) {
  const [visiable, setVisiable] = useState(false);
  const [item, setItem] = useState<SpInfoItem>();
  const [prices, setPrices] = useState(noPrices);
  const [visiblePrompt, setVisiblePrompt] = useState(false);
  const [visiblePackagingPrompt, setVisiblePackagingPrompt] = useState(false);
  const [alertMsg, setAlertMsg] = useState('');
  /** Counts how often the sheet has opened. As a key it empties the fields each time. */
  const [opening, setOpening] = useState(0);
  const isShown = useRef(false);
  /** Sending a quote closes the keyboard, but not the sheet: the server may refuse the price. */
  const mustStay = useRef(false);

  function showModal(row: SpInfoItem) {
    isShown.current = true;
    setItem(row);
    setPrices(noPrices);
    setAlertMsg('');
    setOpening(number => number + 1);
    setVisiable(true);
  }
  function closeModal() {
    // Late answers and keyboards of other screens also call this. It must not close the keyboard there.
    if (!isShown.current) return;
    isShown.current = false;
    Keyboard.dismiss();
    setVisiable(false);
  }
  useImperativeHandle(ref, () => ({ showModal, closeModal }), []);

  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const keyboard = Keyboard.addListener('keyboardDidHide', () => {
      // The keyboard also closes when the user looks up a price in another app.
      if (!mustStay.current && AppState.currentState !== 'background') {
        // Android doesn't report a back key that closes the keyboard.
        userActed();
        closeModal();
      }
      mustStay.current = false;
    });
    return () => keyboard.remove();
  }, []);

  const [send, isSending] = useSubmit(
    async (quote: QuoteRequest) => {
      mustStay.current = Keyboard.isVisible();
      if (await loadingToast.during(submitQuotation(quote))) closeModal();
    },
    {
      reload() {
        closeModal();
        return showGoods();
      },
    },
  );
  function submit() {
    const mistake = isBidOver(item!) ? '竞价已结束，报价未提交' : mistakeIn(prices);
    setAlertMsg(mistake ?? '');
    if (!mistake) return send({ supplierContentId: item!.supplierContentId, ...prices, status: 1 });
    setTimeout(() => setAlertMsg(shown => (shown === mistake ? '' : shown)), alertTime);
  }

  const field = (name: keyof typeof prices) => ({
    label: priceLabels[name],
    value: prices[name],
    onChange: (text: string) => setPrices(typed => ({ ...typed, [name]: text })),
  });
  return (
    <EntrySheet
      visible={visiable}
      title="商品报价"
      confirmText={isSending ? '请稍候…' : '提交'}
      disabled={isSending}
      onCancel={closeModal}
      onConfirm={submit}
      notice={alertMsg !== '' && <Alert type="error" msg={alertMsg} wrapperStyle={styles.alert} />}
    >
      <View key={opening}>
        <Text style={blocks.title}>{words`${item?.luStandardItemId}-${item?.skuName}`}</Text>
        <Text style={[blocks.grey, styles.price]}>
          当前价格:{priceText(item?.currentPrice)}(计价单位:{item?.priceUnit})
        </Text>
        <PriceField {...field('basePrice')} autoFocus />
        <PriceField
          {...field('transportationFee')}
          isNoteShown={visiblePrompt}
          onNotePress={() => setVisiblePrompt(!visiblePrompt)}
        />
        <PriceField
          {...field('packageProcessFee')}
          isNoteShown={visiblePackagingPrompt}
          onNotePress={() => setVisiblePackagingPrompt(!visiblePackagingPrompt)}
        />
        <Text style={styles.total}>{`总价  ¥ ${totalOf(prices)}`}</Text>
      </View>
    </EntrySheet>
  );
}

const styles = StyleSheet.create({
  alert: { borderRadius: 0, paddingHorizontal: 16, paddingVertical: 10 },
  price: { marginTop: 2, marginBottom: 4 },
  total: { marginTop: 14, fontSize: 18, fontWeight: '600', color: color.fontColor },
});
