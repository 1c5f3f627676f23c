/*
 * Shows a sheet with up to two tabs, filled by two independent requests for the same product. An
 * `undefined` answer means that a request is still running or has failed, while an empty one means
 * that there is nothing to show; the tabs, the closing and the retry all rest on this difference.
 * Requests without an answer are merged into one, which is shown in place of the tab's content or,
 * after a failure, below content that has already arrived. Tapping a picture in the standards list
 * fills the preview, which is rendered beside the sheet.
 */
import { ModalView } from '@zv/legacy-kit';
import { PicturePreview } from '@zv/pictures';
import { shortToast } from '@zv/toasts';
import { Fragment, useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Answered } from '../Answered';
import { TryAgain } from '../lists/listParts';
import { blocks } from '../theme/blocks';
import { color } from '../theme/color';
import { useAnswer } from '../useAnswer';
import { fetchAttributes, fetchStandards } from './api';
import { AttributeGroups, StandardList, sheetMargin } from './GoodsStandardParts';

interface Props {
  skuId: number | string;
  closeModal: () => void;
}

type Tab = 'standards' | 'attributes';
const titles: Record<Tab, string> = { standards: '商品入库标准', attributes: '商品基本属性' };

/**
 * The warehouse's standards for a product, and the product's attributes. It closes itself if there are none.
 */
export function GoodsStandardModal({ skuId, closeModal }: Props) {
  // The sheet takes 66% of the window's height, for example 528 of 800, and follows when the
  // window changes.
  const { height } = useWindowDimensions();
  // A refusal counts as an empty answer: its reason has already been shown.
  const standardsAsked = useAnswer(async () => (await fetchStandards(skuId))?.list ?? [], [skuId]);
  // The fallback must not be `undefined`, or a refused request would look like one that hasn't
  // been answered and the sheet could never close as empty.
  const attributesAsked = useAnswer(async () => (await fetchAttributes(skuId)) ?? {}, [skuId]);
  const { answer: standards } = standardsAsked;
  const { answer: attributes } = attributesAsked;
  const [chosen, setChosen] = useState<Tab>('standards');
  // All pictures of the tapped entry. Closing the preview sets the list back to empty.
  const [pictures, setPictures] = useState<string[]>([]);

  const hasStandards = Boolean(standards?.length);
  // A list may be null or missing, so the array check comes before `length`. One filled list is
  // enough: `{ coreAttrList: null, qualityAttrList: [x] }` counts as having attributes.
  const hasAttributes = Object.values(attributes ?? {}).some(list => Array.isArray(list) && list.length > 0);
  const hasNothing = !hasStandards && !hasAttributes;
  // Both answers must have arrived. If the standards are empty and the attributes failed, this
  // stays false and the sheet remains open for another try.
  const isEmpty = standards !== undefined && attributes !== undefined && hasNothing;
  // Runs after rendering, because it changes the parent's state through `closeModal`. With
  // `isEmpty` as the only dependency, the toast appears once and not on each render.
  useEffect(() => {
    if (!isEmpty) return;
    shortToast('该商品暂无商品标准', { position: 'center' });
    closeModal();
  }, [isEmpty]);

  // The requests still without an answer: two at first, one after a partial success, none at the
  // end.
  const missing = [standardsAsked, attributesAsked].filter(({ answer }) => answer === undefined);
  // One request for `Answered`, made from the missing ones. It waits as long as any of them waits,
  // and gives the reason of the first.
  const toCome = {
    ...standardsAsked,
    answer: undefined,
    isWaiting: missing.some(({ isWaiting }) => isWaiting),
    reason: missing[0]?.reason,
    // Asks again only for what is missing, so an answer that has arrived stays on the screen.
    reload: async () => void (await Promise.all(missing.map(({ reload }) => reload()))),
  };
  // A tab disappears only if its answer is empty, not while it loads or after a failure.
  const tabs = [
    (hasStandards || !standards) && 'standards',
    (hasAttributes || !attributes) && 'attributes',
  ].filter(Boolean) as Tab[];
  // If attributes were chosen while loading and then turn out empty, their tab goes and the
  // standards are shown instead.
  const shown = tabs.includes('attributes') ? chosen : 'standards';
  // Decides where a missing request appears: in place of the content if this tab has none,
  // otherwise as a retry line under it.
  const hasBody = shown === 'standards' ? hasStandards : hasAttributes;
  return (
    <>
      <ModalView
        visible
        maskClosable
        onClose={closeModal}
        wrapStyle={styles.place}
        style={[styles.sheet, { height: height * 0.66 }]}
      >
        <Text style={styles.title}>商品标准</Text>
        <View style={[styles.tabs, tabs.length === 1 && styles.oneTab]}>
          {tabs.map((tab, at) => (
            <Fragment key={tab}>
              {at > 0 ? <View style={styles.divider} /> : null}
              <Pressable
                accessibilityRole="tab"
                accessibilityState={{ selected: tab === shown }}
                style={[styles.tab, tab === shown && styles.chosenTab]}
                onPress={() => setChosen(tab)}
              >
                <Text style={[styles.tabText, tab === shown && styles.chosenText]}>{titles[tab]}</Text>
              </Pressable>
            </Fragment>
          ))}
        </View>
        {shown === 'standards' && standards && hasStandards ? (
          <StandardList standards={standards} onPressPicture={setPictures} />
        ) : null}
        {shown === 'attributes' && attributes && hasAttributes ? (
          <AttributeGroups attributes={attributes} />
        ) : null}
        {missing.length > 0 && !hasBody ? <Answered asked={toCome}>{() => null}</Answered> : null}
        {missing.some(({ hasFailed }) => hasFailed) && hasBody ? (
          <View style={blocks.ruleAbove}>
            <TryAgain words={toCome.reason} onPress={toCome.reload} />
          </View>
        ) : null}
      </ModalView>
      <PicturePreview pictures={pictures} onClose={() => setPictures([])} />
    </>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center', paddingHorizontal: sheetMargin },
  sheet: { backgroundColor: '#FFFFFF', borderRadius: 10, overflow: 'hidden' },
  title: {
    fontSize: 17,
    fontWeight: '500',
    color: color.fontColor,
    textAlign: 'center',
    paddingVertical: 14,
  },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    minHeight: 42,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.border,
  },
  oneTab: { justifyContent: 'center' },
  divider: { width: 1, height: 14, backgroundColor: color.border },
  tab: { paddingVertical: 10, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  chosenTab: { borderBottomColor: color.theme },
  tabText: { fontSize: 15, color: color.fontColor },
  chosenText: { color: color.theme },
});
