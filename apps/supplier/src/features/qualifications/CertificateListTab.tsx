/*
 * Draws a card for each of two certificates with a fixed date. Both buttons open the same
 * CertificationModify screen without saying which card was pressed, and the name serves as the
 * React key.
 */
import type { History } from '@zv/host';
import { ScrollView, Text } from 'react-native';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { SmallButton } from './SmallButton';

export const CertificateListTab = ({ history }: { history: History }) => (
  <ScrollView>
    {['食品生产许可证', '卫生许可证'].map(name => (
      <SectionCard
        key={name}
        title={name}
        state={<SmallButton title="修改" onPress={() => history.push('CertificationModify')} />}
      >
        <Text style={blocks.text}>证件有效日期：2019/08/23</Text>
      </SectionCard>
    ))}
  </ScrollView>
);
