/*
 * Shows a sheet for quoting a price and sends what was typed. The parent opens it through the ref
 * with showModal, which stores the row, empties the prices and starts a new opening. Typing
 * updates prices, from which the total is worked out on each render. On submit the prices are
 * checked first; a mistake is shown in the sheet, otherwise the quote goes to submitQuotation,
 * whose answer decides whether the sheet closes.
 */
import { Alert, ModalView } from '@zv/legacy-kit';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet, Text, View } from 'react-native';
import { Button } from '../ui/Button';
import { KeyboardAccessoryView } from '../ui/page/KeyboardAccessoryView';
import { color } from '../ui/theme/color';
import { useSubmit } from '../ui/useSubmit';
import type { QuoteRequest, SpInfoItem } from './api';
import { PriceField } from './PriceField';
import { mistakeIn, noPrices, priceLabels, totalOf } from './priceEntry';

export interface PriceModalHandle {
  showModal: (item: SpInfoItem) => void;
  closeModal: () => void;
}

interface Props {
  ref?: Ref<PriceModalHandle>;
  /** Gives whether the sheet has done its work: it then closes. */
  submitQuotation: (quote: QuoteRequest) => Promise<boolean>;
}

/**
 * Milliseconds until the message about a mistake is emptied.
 */
const alertTime = 3000;

/** The sheet on which a price is typed and sent. */
export function PriceModal({ ref, submitQuotation }: Props) {
  const [visiable, setVisiable] = useState(false);
  const [item, setItem] = useState<SpInfoItem>();
  const [prices, setPrices] = useState(noPrices);
  const [visiblePrompt, setVisiblePrompt] = useState(false);
  const [visiblePackagingPrompt, setVisiblePackagingPrompt] = useState(false);
  const [alertMsg, setAlertMsg] = useState('');
  /** Every opening has a number: its fields are new ones, and a late answer closes no later opening. */
  const [opening, setOpening] = useState(0);
  const newest = useRef(opening);
  // Written on every render, so that a function still waiting for an answer can compare its own
  // opening with the latest one.
  newest.current = opening;

  // The prices are emptied here and not on closing, so each opening starts blank however the
  // former one ended. The new number also becomes the key of the sheet's content, which mounts the
  // fields anew.
  function showModal(row: SpInfoItem) {
    setItem(row);
    setPrices(noPrices);
    setOpening(number => number + 1);
    setVisiable(true);
  }
  function closeModal() {
    Keyboard.dismiss();
    setVisiable(false);
  }
  // The handle keeps the functions of the first render. That works because they use only state
  // setters, which never change, and no state values.
  useImperativeHandle(ref, () => ({ showModal, closeModal }), []);

  // On Android, hiding the keyboard closes the sheet as well. Elsewhere no listener is added, so
  // there is nothing to remove on unmounting.
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const keyboard = Keyboard.addListener('keyboardDidHide', closeModal);
    return () => keyboard.remove();
  }, []);

  const [send, isSending] = useSubmit(async (quote: QuoteRequest) => {
    const isDone = await submitQuotation(quote);
    // For example, a quote is sent from opening 1, the sheet is closed and opened again as 2, and
    // then the answer arrives: 2 is not 1, so the sheet stays open with what is being typed. A
    // false answer leaves it open too, with the prices kept for another try.
    if (isDone && newest.current === opening) closeModal();
  });
  function submit() {
    const mistake = mistakeIn(prices);
    // The item is there whenever this runs: the button can be pressed only on an open sheet, and
    // showModal, which alone opens it, sets the item.
    if (!mistake) return send({ supplierContentId: item!.supplierContentId, ...prices, status: 1 });
    setAlertMsg(mistake);
    setTimeout(() => setAlertMsg(''), alertTime);
  }

  // Ties a field to its price by name, so label, value and change all use the same key.
  const field = (name: keyof typeof prices) => ({
    label: priceLabels[name],
    value: prices[name],
    // Starts from the latest prices and not from those of this render, so quick changes in two
    // fields do not undo each other.
    onChange: (text: string) => setPrices(typed => ({ ...typed, [name]: text })),
  });
  return (
    <ModalView
      visible={visiable}
      animationType="slide-up"
      maskClosable
      onClose={closeModal}
      style={styles.page}
    >
      <KeyboardAccessoryView key={opening} style={styles.page} bumperHeight={240}>
        <View style={styles.toolbar}>
          <Button
            title="取消"
            style={[styles.action, styles.pale]}
            containerStyle={styles.button}
            onPress={closeModal}
          />
          <Text style={styles.title}>商品报价</Text>
          <Button
            title="提交"
            disabled={isSending}
            style={[styles.action, isSending && styles.pale]}
            containerStyle={styles.button}
            onPress={submit}
          />
        </View>
        {alertMsg !== '' && <Alert type="error" msg={alertMsg} wrapperStyle={styles.alert} />}
        <View style={styles.content}>
          <Text style={styles.name}>
            {item?.luStandardItemId}-{item?.skuName}
          </Text>
          <Text style={styles.price}>
            当前价格:￥{item?.currentPrice}(计价单位:{item?.priceUnit})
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
          <Text style={styles.total}>
            {'总价  ¥ '}
            {totalOf(prices)}
          </Text>
        </View>
      </KeyboardAccessoryView>
    </ModalView>
  );
}

/**
 * The page style lets touches beside the sheet's content through to what lies behind it, as
 * box-none takes none for the view itself but leaves its children touchable.
 */
const styles = StyleSheet.create({
  page: { flex: 1, pointerEvents: 'box-none' },
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
    backgroundColor: '#FFFFFF',
  },
  button: { height: 50, paddingHorizontal: 20 },
  action: { fontSize: 17, color: color.theme },
  pale: { color: '#999999' },
  title: { fontSize: 17, fontWeight: '600', color: '#333333' },
  alert: { borderRadius: 0, paddingHorizontal: 16, paddingVertical: 10 },
  content: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 34, backgroundColor: '#FFFFFF' },
  name: { fontSize: 16, lineHeight: 22, color: '#333333' },
  price: { marginTop: 4, marginBottom: 6, fontSize: 14, lineHeight: 20, color: '#999999' },
  total: { marginTop: 16, fontSize: 18, fontWeight: '600', color: '#333333' },
});
