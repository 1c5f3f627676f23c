/*
 * Shows the lines in delivery in one of two modes and lets the user finish them. Mode 1 lists
 * single lines, whose arrived quantities are entered and ticked before the codes are sent; mode 2
 * lists groups that share a code and wait for it to be checked or cancelled. The mode and the
 * chosen merchant sit in one query, from which fetchRows builds its request. The arrivals and
 * codes hooks keep their own state and get showAnswered, which takes finished rows out and then
 * reloads. The filter and the two entry panels share one dimming layer, and a tap on it closes
 * whichever is open.
 */
import { homeBarHeight } from '@zv/app-theme';
import { history } from '@zv/host';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tellFailure } from '../../core/server/telling';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { Overlay } from '../../ui/overlays/Overlay';
import { Page } from '../../ui/page/Page';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { useBackKey } from '../../ui/useBackKey';
import { useLatest } from '../../ui/useLatest';
import {
  type DistributionCompany,
  type DistributionOrderItem,
  fetchCompanies,
  fetchOrders,
  fetchVerifying,
  type Id,
  type OrderPage,
  pageSize,
  type VerifyType,
} from './api';
import { CodePanel } from './CodePanel';
import { CompanyFilterHeader } from './CompanyFilterHeader';
import type { TabList } from './DistributionList';
import { QuantityPanel } from './QuantityPanel';
import { useArrivals } from './useArrivals';
import { useCodeCheck } from './useCodeCheck';
import { VerfyItem } from './VerfyItem';
import { WaitItem } from './WaitItem';

/** A line whose arrival is to be confirmed, or the lines that share a code. */
type Row = DistributionOrderItem | DistributionOrderItem[];
/** A group with other lines is a new row, so that a finger that already lies on the old one doesn't answer it. */
const keyOf = (row: Row) => String([row].flat().map(line => line.omcOrderItemId));

/**
 * Mode and merchant are one state, so that a switch of mode never asks for the new mode with the
 * merchant chosen in the old one.
 */
interface Query {
  verifyType: VerifyType;
  companyInfo: DistributionCompany;
}

/**
 * Serves both as the first choice in the filter and as the value that a change of mode goes back
 * to.
 */
const allCompanies: DistributionCompany = { companyId: '', companyName: '全部商户' };
const firstQuery: Query = { verifyType: 1, companyInfo: allCompanies };

/** The lines in delivery, for handing over many at once: first their arrival, then the merchants' codes. */
export function InDeliveryList({ ref, orderStatus }: { ref?: Ref<TabList>; orderStatus: number }) {
  const [query, setQuery] = useState(firstQuery);
  const [companyList, setCompanyList] = useState<DistributionCompany[]>([]);
  const [filterVisiable, setFilterVisiable] = useState(false);
  const latestCompanies = useLatest();
  const { verifyType, companyInfo } = query;
  const { list, answer, reload } = usePages(fetchRows, [query], { pageSize, waits: true });
  // showAnswered and fetchRows are function declarations, so they can be passed on above their
  // bodies. showAnswered reads list and reload when it is called, not here.
  const arrivals = useArrivals(orderStatus, showAnswered, reload);
  const codes = useCodeCheck(showAnswered, reload);
  /** The current mode. A slow answer for the other mode must not load that mode's merchants. */
  const shownType = useRef(verifyType);
  // Written on every render, so that a fetchRows kept from an earlier render, whose own verifyType
  // is old by then, still asks for the merchants of the mode now on screen.
  shownType.current = verifyType;

  useImperativeHandle(ref, () => ({ refresh: reload, close: closeAll }), [reload]);
  useBackKey(filterVisiable, () => setFilterVisiable(false));

  /** Takes answered lines out at once: if the reload fails, the user can't send them again. */
  function showAnswered(ids: Id[]) {
    // One answered line takes its whole row out: the group [11, 12] goes when ids is [12]. The
    // flat() lets a single line pass through the same test. The ids are compared strictly, so the
    // number 12 doesn't match the text "12".
    list.pages.takeAway(row => [row].flat().some(({ omcOrderItemId }) => ids.includes(omcOrderItemId)));
    void reload();
  }

  function closeAll() {
    setFilterVisiable(false);
    arrivals.closeInput();
    codes.closeCheck();
  }

  // An answer that isn't an array leaves the earlier merchants in place. A good one gets
  // allCompanies in front, so even an empty answer gives a list of length 1, and length 0 tells
  // showFilter that nothing has arrived yet.
  const loadCompanies = () =>
    latestCompanies(fetchCompanies(orderStatus, shownType.current), companies => {
      if (Array.isArray(companies)) setCompanyList([allCompanies, ...companies]);
    });

  async function fetchRows(page: number): Promise<OrderPage<Row> | null | undefined> {
    const asked = { orderStatus, page, companyId: companyInfo.companyId };
    try {
      // The await matters: without it, finally would run as soon as the request was made, not
      // after its answer. With it the merchants load once page 1 has settled, even when it failed,
      // and the failure still reaches usePages.
      return await (verifyType === 1 ? fetchOrders({ ...asked, verifyType }) : fetchVerifying(asked));
    } finally {
      // The user needs the merchants only in the filter, which asks for them again.
      if (page === 1) loadCompanies().catch(() => {});
    }
  }

  // The merchants are loaded per mode, so the old choice may not exist in the new one and is
  // reset. An open panel belongs to a row of the old mode and is closed first.
  function typeChange(type: VerifyType) {
    closeAll();
    setQuery({ verifyType: type, companyInfo: allCompanies });
  }

  function showFilter() {
    // Here the user waits for the merchants, so a failure is told, unlike the silent one after
    // page 1. The filter opens without waiting and fills when the answer comes.
    if (companyList.length === 0) loadCompanies().catch(failure => tellFailure(failure, { awaits: true }));
    setFilterVisiable(!filterVisiable);
    arrivals.closeInput();
  }

  function companySelect(company: DistributionCompany) {
    setFilterVisiable(false);
    setQuery({ verifyType, companyInfo: company });
  }

  const roleId = answer?.extDataMap?.roleId ?? '';
  // WaitItem is memoised, so a goDetail that is new on every render would make each row draw
  // again. It changes only with roleId, which is empty until an answer brings one.
  const goDetail = useCallback(
    (line: DistributionOrderItem) => history.push('DistributionDetail', { infoDetail: line, roleId }),
    [roleId],
  );

  // The shape of the row decides, not verifyType, so a row that was loaded for the other mode
  // would still get the component that fits its data.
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

  const { item } = arrivals;
  const checks = codes.checkList.length > 0;
  // True while the filter, the quantity panel or the code panel is open: with the filter shut, no
  // item and two checks in checkList, it is true. It also hides the list from screen readers,
  // which could otherwise reach rows under the layer.
  const dimmed = filterVisiable || item !== undefined || checks;
  return (
    <Page statusBarBgColor="transparent">
      <Overlay
        visible={dimmed}
        onPress={closeAll}
        style={styles.dim}
        // While the layer fades out, taps already go to the list.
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
      <View style={styles.page} collapsable={false} aria-hidden={dimmed}>
        <RefreshList {...list} keyExtractor={keyOf} item={renderRow} />
        {verifyType === 1 && (
          <View style={[styles.footer, blocks.ruleAbove]}>
            <Text style={styles.selected}>已选{arrivals.selectItems.length}</Text>
            <Pressable
              accessibilityRole="button"
              style={({ pressed }) => [styles.send, pressed && styles.pressed]}
              onPress={() => arrivals.sendMsg()}
            >
              <Text style={styles.sendText}>发送验证码</Text>
            </Pressable>
          </View>
        )}
      </View>
      {item && (
        <QuantityPanel
          line={item}
          weight={arrivals.weightOf(item.omcOrderItemId)}
          onCancel={arrivals.closeInput}
          inputWeight={arrivals.inputWeight}
        />
      )}
      {checks && <CodePanel onCancel={codes.closeCheck} checkVerify={codes.checkVerify} />}
    </Page>
  );
}

/**
 * The zIndex of dim lifts the layer over the list, which comes later in the tree and would
 * otherwise be drawn on top. The footer pads its bottom by homeBarHeight to keep the button above
 * the home bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  dim: { zIndex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 15,
    paddingBottom: homeBarHeight,
    backgroundColor: '#FFFFFF',
  },
  selected: { flex: 1, fontSize: 16, color: color.fontColor },
  send: {
    height: 54,
    paddingHorizontal: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.theme,
  },
  pressed: { opacity: 0.7 },
  sendText: { fontSize: 17, color: '#FFFFFF' },
});
