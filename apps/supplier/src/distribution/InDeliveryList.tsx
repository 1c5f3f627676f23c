/*
 * Lists the lines in delivery in two modes: single lines whose arrival is still to be confirmed,
 * and groups of lines that share a code. `query` holds the mode and the merchant; changing it
 * refreshes the list, and `getListData` then fetches the rows and after them the merchants to
 * choose from. `useArrivals` and `useCodeCheck` hold the state of the two entries and get `reload`
 * to refresh the list. The merchant list and both entries share one dimming layer.
 */
import { isIphoneX } from '@zv/app-theme';
import { history } from '@zv/host';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isFailure } from '../server/envelope';
import { loadingToast } from '../server/loadingToast';
import { Button } from '../ui/Button';
import { RefreshList, type RefreshListHandle, type RefreshListProps } from '../ui/lists/RefreshList';
import { Overlay } from '../ui/overlays/Overlay';
import { Page } from '../ui/page/Page';
import { color } from '../ui/theme/color';
import { useLatest } from '../ui/useLatest';
import {
  type DistributionCompany,
  type DistributionOrderItem,
  fetchCompanies,
  fetchOrders,
  fetchVerifying,
  pageSize,
  type VerifyType,
} from './api';
import { CodeBoxes } from './CodeBoxes';
import { CompanyFilterHeader } from './CompanyFilterHeader';
import type { TabList } from './DistributionList';
import { EntryPanel } from './EntryPanel';
import { QuantityField } from './QuantityField';
import { useArrivals } from './useArrivals';
import { codeLength, useCodeCheck } from './useCodeCheck';
import { VerfyItem } from './VerfyItem';
import { WaitItem } from './WaitItem';

/** A line whose arrival is to be confirmed, or the lines that share a code. */
type Row = DistributionOrderItem | DistributionOrderItem[];

/**
 * Both parts are kept in one state, so a change of mode that also resets the merchant causes one
 * refresh and not two.
 */
interface Query {
  verifyType: VerifyType;
  companyInfo: DistributionCompany;
}

const allCompanies: DistributionCompany = { companyId: '', companyName: '全部商户' };
/**
 * The effect below recognises the first render by this very object, so it has to stay a constant
 * outside the component.
 */
const firstQuery: Query = { verifyType: 1, companyInfo: allCompanies };

/** The lines in delivery, for handing over many at once: first their arrival, then the merchants' codes. */
export function InDeliveryList({ ref, orderStatus }: { ref?: Ref<TabList>; orderStatus: number }) {
  const list = useRef<RefreshListHandle<Row>>(null);
  const [query, setQuery] = useState(firstQuery);
  const [companyList, setCompanyList] = useState<DistributionCompany[]>([]);
  const [filterVisiable, setFilterVisiable] = useState(false);
  const [roleId, setRoleId] = useState<number | string>('');
  const latestCompanies = useLatest();
  // Uses nothing but the ref, so a copy from an earlier render still works. That is why the handle
  // below can be built once.
  const reload = () => list.current?.refresh();
  const arrivals = useArrivals(reload);
  const codes = useCodeCheck(reload);
  const { verifyType, companyInfo } = query;

  useImperativeHandle(ref, () => ({ refresh: reload }), []);
  // Waits for the render, so that the list already has the `getListData` of the new query; a
  // refresh right after `setQuery` would still ask for the old one. The first render is skipped,
  // and the owner can load through `refresh`.
  useEffect(() => {
    if (query !== firstQuery) reload();
  }, [query]);

  function closeAll() {
    setFilterVisiable(false);
    arrivals.closeInput();
    codes.closeCheck();
  }

  // The merchants depend on the mode, so they are fetched again with the rows. A failure, or an
  // answer that is no list, leaves the former choices in place.
  const loadCompanies = () =>
    latestCompanies(fetchCompanies(orderStatus, verifyType), companies => {
      if (Array.isArray(companies)) setCompanyList([allCompanies, ...companies]);
    }).catch(() => {});

  const getListData: RefreshListProps<Row>['onFetch'] = async (page, deliver, endFetch) => {
    const asked = { orderStatus, page, companyId: companyInfo.companyId };
    loadingToast.show();
    try {
      // Only `fetchOrders` takes the mode. Its rows are single lines, while those of
      // `fetchVerifying` are groups.
      const answer = await (verifyType === 1 ? fetchOrders({ ...asked, verifyType }) : fetchVerifying(asked));
      deliver(answer?.rows, pageSize);
      // After a failure the panels stay open, so what was typed isn't lost.
      if (!isFailure(answer)) closeAll();
      // An answer without the map keeps the role known so far.
      if (answer?.extDataMap) setRoleId(answer.extDataMap.roleId ?? '');
    } catch {
      // No rows were delivered when the request throws, so the list has to be told in this way
      // that the fetch is over.
      endFetch();
    }
    // Stands after the catch, so the merchants are asked for even when the rows could not be
    // fetched.
    await loadCompanies();
  };

  function typeChange(type: VerifyType) {
    // The rows of the two modes are records of different kinds.
    if (type !== verifyType) list.current?.updateDataSource([]);
    // A new object each time: pressing the current mode also goes back to all merchants and
    // reloads. An open merchant list is closed by the fetch when it succeeds.
    setQuery({ verifyType: type, companyInfo: allCompanies });
  }

  // The quantity entry is closed as well, so that it doesn't stay open together with the merchant
  // list.
  function showFilter() {
    setFilterVisiable(!filterVisiable);
    arrivals.closeInput();
  }

  function companySelect(company: DistributionCompany) {
    setFilterVisiable(false);
    // Choosing the same merchant again reloads too, since the effect compares objects and not
    // their contents.
    setQuery({ verifyType, companyInfo: company });
  }

  const goDetail = (line: DistributionOrderItem) =>
    history.push('DistributionDetail', { infoDetail: line, roleId });

  // The shape of the row picks the cell, not the mode, so a group can't end up in the cell for
  // single lines.
  const renderRow = (row: Row) =>
    Array.isArray(row) ? (
      <VerfyItem
        item={row}
        cancelVerify={codes.cancelVerify}
        startCheck={codes.startCheck}
        goDetail={goDetail}
      />
    ) : (
      <WaitItem
        item={row}
        weight={arrivals.weightOf(row.omcOrderItemId)}
        selectImg={arrivals.selectItems.includes(row.omcOrderItemId)}
        selectItem={arrivals.selectItem}
        showInput={arrivals.showInput}
        goDetail={goDetail}
      />
    );

  // The line whose quantity is being entered; undefined while that entry is closed.
  const { item } = arrivals;
  // The code entry is open as long as there are lines to check.
  const checks = codes.checkList.length > 0;
  // One open part is enough to dim the list, and a tap on the layer closes all three.
  const dimmed = filterVisiable || item !== undefined || checks;
  return (
    <Page statusBarBgColor="#FFFFFF">
      <Overlay
        visible={dimmed}
        onPress={closeAll}
        style={styles.dim}
        // While it fades away the next tap already belongs to the list.
        pointerEvents={dimmed ? 'auto' : 'none'}
      />
      <CompanyFilterHeader
        data={companyList}
        companyInfo={companyInfo}
        verifyType={verifyType}
        filterVisiable={filterVisiable}
        showFilter={showFilter}
        typeChange={typeChange}
        select={companySelect}
      />
      <RefreshList ref={list} firstLoader={false} onFetch={getListData} item={renderRow} />
      {verifyType === 1 && (
        <View style={styles.footer}>
          <Text style={styles.selected}>已选{arrivals.selectItems.length}</Text>
          <Button
            title="发送验证码"
            style={styles.sendText}
            containerStyle={styles.send}
            onPress={arrivals.sendMsg}
          />
        </View>
      )}
      {item && (
        <EntryPanel onCancel={arrivals.closeInput} onConfirm={arrivals.inputWeight}>
          <Text style={styles.warning}>到货量不能大于下单量</Text>
          <QuantityField value={arrivals.input} unit={item.skuPriceUnit} onChange={arrivals.onWeightChange} />
        </EntryPanel>
      )}
      {checks && (
        <EntryPanel onCancel={codes.closeCheck} onConfirm={codes.checkVerify}>
          <Text style={styles.title}>请输入验证码</Text>
          <CodeBoxes
            code={codes.verifyCode}
            length={codeLength}
            onChange={codes.setVerifyCode}
            numeric
            boxStyle={styles.underline}
          />
        </EntryPanel>
      )}
    </Page>
  );
}

/**
 * The layers from bottom to top: the list and the footer without a `zIndex`, the dimming at 1, the
 * merchant bar at 2 and `EntryPanel` at 3. So the footer can't be pressed while something is open,
 * but the bar can, unless an entry covers it.
 */
const styles = StyleSheet.create({
  dim: { zIndex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 15,
    paddingBottom: isIphoneX ? 34 : 0,
    backgroundColor: '#FFFFFF',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E5E5E5',
  },
  selected: { fontSize: 16, color: '#333333' },
  send: { height: 56, paddingHorizontal: 32, backgroundColor: color.theme },
  sendText: { fontSize: 17, color: '#FFFFFF' },
  warning: { fontSize: 14, color: color.statusTColorRed },
  title: { marginBottom: 12, fontSize: 17, textAlign: 'center', color: '#333333' },
  underline: { borderBottomWidth: 2, borderBottomColor: '#CCCCCC' },
});
