/*
 * Frames the complaint classes with a title, period buttons and a body of figures. A chosen period
 * goes up through choose, and the answer comes back in asked; period and supplierId pass unchanged
 * to ClassFigures.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Asked } from '../../ui/useAnswer';
import type { CityAccount, ComplaintCount, PeriodCode } from './api';
import { Body, FeedBackPeriodHeader } from './Block';
import { ClassFigures } from './ClassFigures';

interface Props {
  asked: Asked<ComplaintCount[]>;
  period: PeriodCode;
  supplierId: CityAccount;
  choose: (period: PeriodCode) => void;
}

/** What shops complain about. */
export function ClassBlock({ asked, choose, ...scope }: Props) {
  // Kept here because the key below remounts ClassFigures on each load, which would forget it.
  // Nothing sets it back to false, so the whole list stays open when the period changes.
  const [isWhole, setWhole] = useState(false);
  return (
    <View style={{ marginTop: 10, backgroundColor: '#FFFFFF' }}>
      <FeedBackPeriodHeader
        title="商品客诉分类"
        tips="供应商时间段内收到用户反馈的全部信息量按照客诉问题类型聚合分类；统计时间以昨天0点为截止日期。"
        onSelected={choose}
      />
      <Body asked={asked} height={560}>
        {classes => (
          // The key selects the first class again after each load.
          <ClassFigures
            key={asked.loads}
            {...scope}
            classes={classes}
            isWhole={isWhole}
            showAll={() => setWhole(true)}
          />
        )}
      </Body>
    </View>
  );
}
