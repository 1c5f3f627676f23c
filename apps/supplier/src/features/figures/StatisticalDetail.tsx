import { homeBarHeight } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { Answered } from '../../ui/Answered';
import { EmptyView } from '../../ui/EmptyView';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { fetchIndicatorDetail, type Id, type IndicatorDetail, type IndicatorItem } from './api';
import { DetailTable } from './DetailTable';
import { IndicatorTrend } from './IndicatorTrend';
import { keyOf, type Period } from './periods';
import { SkuCityPicker } from './SkuCityPicker';

interface Params {
  item: IndicatorItem;
  /** A day, or a month as YYYY-MM. */
  datekeyStr: string;
  periodType: Period;
  cityId?: Id | null;
  supplierId?: Id | null;
}

declare module '@zv/host' {
  interface ScreenParams {
    StatisticalDetail: Params;
  }
}

/** One indicator over time, by city and by goods, in the dashboard's city. */
export const StatisticalDetail = observer(function StatisticalDetail({
  history,
  params: { item, datekeyStr, periodType },
}: ScreenProps<'StatisticalDetail'>) {
  const starLens = useStore('starLens');
  // The dashboard's city as the screen opens. The goods have a city of their own: `skuCity`.
  const [{ cityId, supplierId }] = useState(() => ({
    cityId: starLens.selectedCityId || '',
    supplierId: starLens.supplierId || '',
  }));
  const [skuCity, setSkuCity] = useState<Id | null>(null);

  const last = useRef<IndicatorDetail>(undefined);
  const detail = useAnswer(async () => {
    // Finds no city for 全部, which resets the choice.
    starLens.setSelectedSKUCity(starLens.citiesList.find(city => city.cityId === skuCity));
    const query = {
      // A week is requested by its last day, as on the dashboard.
      datekey: dayjs(keyOf(periodType, datekeyStr)).format('YYYY-MM-DD'),
      dateType: periodType,
      cityId,
      reportType: item.reportType ?? '',
      supplierId: starLens.supplierSKUId || supplierId,
      skuCityId: cityId || starLens.selectedSKUCityId || '',
    };
    const answer = await fetchIndicatorDetail(query);
    return answer === null ? { ...last.current, skuData: null } : answer;
  }, [skuCity]);

  // Another city changes only the table of goods. The rest of the page stays, also when the request fails.
  last.current = detail.answer ?? last.current;
  const shown = { ...detail, answer: last.current };

  const showAll = (table: IndicatorDetail['cityData']) =>
    history.push('StatisticalDetailRank', {
      title: table?.title,
      titles: table?.titles,
      data: table?.data,
      _AndroidView: { fullScreen: true, isTextBlack: true },
    });

  return (
    <View style={blocks.page}>
      <SCMHeader title={item.title} onPressLeft={() => history.goBack()} />
      <Answered asked={shown}>
        {({ trendList, cityData, skuData }) =>
          trendList?.length ? (
            <ScrollView contentContainerStyle={{ paddingBottom: homeBarHeight }}>
              <IndicatorTrend trendList={trendList} title={item.title} period={periodType} />
              {cityId ? null : (
                <DetailTable table={cityData} isWholePressable onPressMore={() => showAll(cityData)} />
              )}
              <DetailTable
                table={skuData}
                toCome={detail.answer === undefined ? detail : undefined}
                onPressMore={() => showAll(skuData)}
              >
                {starLens.selectedCityId ? null : <SkuCityPicker value={skuCity} onChoose={setSkuCity} />}
              </DetailTable>
            </ScrollView>
          ) : (
            <EmptyView style={{ flex: 1 }} />
          )
        }
      </Answered>
    </View>
  );
});
