import type { ScreenProps } from '@zv/host';
import { View } from 'react-native';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { LabelTabBar } from '../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { CertificateListTab } from './CertificateListTab';
import { GoodsQualificationTab } from './GoodsQualificationTab';
import { QualificationInfoTab } from './QualificationInfoTab';

/** A supplier's qualifications, with fixed sample figures. */
export const QualificationManagement = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <ZVHeader title="资质管理" onPressLeft={() => history.goBack()} />
    <ScrollableTabView
      drawnAhead={2}
      renderTabBar={bar => (
        <LabelTabBar
          {...bar}
          activeColor={color.subPageActiveTextColor}
          inactiveColor={color.subPageInactiveTextColor}
        />
      )}
      pages={[
        { label: '我的资质', content: <QualificationInfoTab /> },
        { label: '我的证件', content: <CertificateListTab history={history} /> },
        { label: '商品资质', content: <GoodsQualificationTab history={history} /> },
      ]}
    />
  </View>
);
