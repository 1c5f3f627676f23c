/*
 * Asks in a box for the actual quantity of one order line, at shipping or on arrival. The parent
 * drives it through the ref: `showModal` sets the line and empties the entry, and confirming
 * passes the line and the raw text to `confirmBtnClick` without closing the box. It stays until
 * the parent calls `closeModal` or the user closes it.
 */
import { userActed } from '@zv/phone';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { EntryBox } from '../../ui/overlays/EntryBox';
import { color } from '../../ui/theme/color';
import { type DistributionOrderItem, toShip } from './api';
import { QuantityField } from './QuantityField';
import { orderedQuantity, readQuantity } from './quantities';

export interface ConfirmModalHandle {
  showModal: (line: DistributionOrderItem) => void;
  /** `next` runs once the box has left the screen. */
  closeModal: (next?: () => void) => void;
}

interface Props {
  ref?: Ref<ConfirmModalHandle>;
  orderStatus: number;
  confirmBtnClick: (line: DistributionOrderItem, num: string) => void;
}

/** The entered quantity in the unit that the goods are sold by; nothing if that is the unit of the entry. */
function inSalesUnit({ skuUnit, skuPriceUnit, unitPriceNum }: DistributionOrderItem, num: string) {
  // An entry of 3 with a `unitPriceNum` of 500 gives 1000 * 3 / 500 = 6, shown as 6.00. An
  // unreadable entry counts as 0, and a `unitPriceNum` of 0 gives Infinity or NaN; the next line
  // drops all of these.
  const weight = (1000 * (readQuantity(num) ?? 0)) / Number(unitPriceNum);
  return skuUnit !== skuPriceUnit && weight > 0 && Number.isFinite(weight) ? weight.toFixed(2) : undefined;
}

/** Asks for the quantity that leaves the store or that arrived at the merchant. */
export function ConfirmModal({ ref, orderStatus, confirmBtnClick }: Props) {
  // Stays set after closing, so the box keeps its content while it leaves the screen.
  const [rowData, setRowData] = useState<DistributionOrderItem>();
  const [isVisible, setIsVisible] = useState(false);
  const [num, setNum] = useState('');
  const afterwards = useRef<() => void>(undefined);

  const closeModal = (next?: () => void) => {
    // Set on every close, so that closing without `next` also drops a callback left from before.
    afterwards.current = next;
    setIsVisible(false);
  };
  // The empty dependency list is enough, because the handle uses only state setters and a ref,
  // which stay the same between renders.
  useImperativeHandle(
    ref,
    () => ({
      showModal(line) {
        // Without this, the quantity typed for the previous line could be confirmed for the new
        // one.
        setNum('');
        setRowData(line);
        setIsVisible(true);
      },
      closeModal,
    }),
    [],
  );

  // Every status other than `toShip` asks for the quantity that arrived.
  const ships = orderStatus === toShip;
  const weight = rowData && inSalesUnit(rowData, num);
  return (
    <EntryBox
      visible={isVisible}
      title={ships ? '出库量确认' : '到货量确认'}
      onClose={() => closeModal()}
      onConfirm={() => rowData && confirmBtnClick(rowData, num)}
      onClosed={() => {
        // The next question follows from the tap that has closed this one.
        if (afterwards.current) userActed();
        afterwards.current?.();
        // Forgotten after its run, so that it can't run again at a later close.
        afterwards.current = undefined;
      }}
    >
      {rowData && (
        <View style={styles.body}>
          <Text style={styles.label}>
            下单量: <Text style={styles.value}>{orderedQuantity(rowData, ' ')}</Text>
          </Text>
          <View style={styles.entry}>
            <Text style={styles.label}>{ships ? '实际出库量:' : '实际到货量:'}</Text>
            <View style={styles.field}>
              <QuantityField
                label={ships ? '实际出库量' : '实际到货量'}
                value={num}
                unit={rowData.skuPriceUnit}
                onChange={setNum}
                isFramed
              />
            </View>
          </View>
          <Text style={styles.hint}>{weight ? words`约 ${weight}${rowData.skuUnit}` : ''}</Text>
        </View>
      )}
    </EntryBox>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingTop: 16 },
  label: { fontSize: 16, color: '#666666' },
  value: { color: color.fontColor },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  field: { flex: 1 },
  hint: { height: 36, lineHeight: 36, textAlign: 'center', fontSize: 14, color: '#666666' },
});
