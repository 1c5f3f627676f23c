import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { dayOfSeconds, slashed } from '../../core/format/dates';
import { type Fact, Facts } from '../../ui/Facts';
import type { useForm } from '../../ui/form/useForm';
import { NavBar } from '../../ui/headers/NavBar';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import type { FineRecord } from './api';
import { Evidence } from './EvidenceStrip';

interface PageProps {
  title: string;
  onBack: () => void;
  /** The buttons, which stay in view while the page scrolls. */
  foot?: ReactNode;
  /** If the page holds a form, its `form.page`. */
  page?: ReturnType<typeof useForm>['page'];
  children: ReactNode;
}

/** The page of one fine or of its appeal. */
export const FinePage = ({ title, onBack, foot, page, children }: PageProps) => (
  <View style={blocks.page}>
    <NavBar navTitle={title} onLeftPress={onBack} />
    <ScrollView {...page} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {foot}
  </View>
);

/** A text that a person has written, shown as a fact's value. */
export const Reason = ({ children }: { children?: string | null }) => (
  <Text style={blocks.grey}>{children}</Text>
);

interface FactsProps {
  fine: FineRecord;
  /** The facts at the top, such as the fine's number and what it costs. */
  first: Fact[];
  /** Facts between the day of the fault and its kind. */
  more?: Fact[];
  groupLabel?: string;
}

/** What a fine was imposed for. */
export const FineFacts = ({ fine, first, more = [], groupLabel = '处理类型归属' }: FactsProps) => (
  <SectionCard title="处罚详情">
    <Facts
      isApart
      facts={[
        ...first,
        ['创建人', fine.creator],
        ['发生日期', slashed(dayOfSeconds(fine.deductionDate))],
        ...more,
        ['处罚类型', fine.typeName],
        [groupLabel, fine.groupName],
        ['处罚原因', <Reason key="reason">{fine.deductionDesc}</Reason>],
      ]}
    />
    <Evidence label="处罚凭证" pictures={fine.picPath} />
  </SectionCard>
);

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });
