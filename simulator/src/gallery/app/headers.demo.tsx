import { Text, View } from 'react-native';
import { AppNavigationBar } from '../../../../apps/supplier/src/ui/headers/AppNavigationBar';
import { NavBar } from '../../../../apps/supplier/src/ui/headers/NavBar';
import { SCMHeader } from '../../../../apps/supplier/src/ui/headers/SCMHeader';
import { SCMImageHeader } from '../../../../apps/supplier/src/ui/headers/SCMImageHeader';
import { ZVHeader } from '../../../../apps/supplier/src/ui/headers/ZVHeader';
import { NavBar as PageNavBar } from '../../../../apps/supplier/src/ui/page/NavBar';
import { BackArrow } from '../../../../apps/supplier/src/ui/pictures/BackArrow';
import type { GalleryEntry } from '../entry';

const Demo = () => (
  <View style={{ gap: 20, marginHorizontal: -16 }}>
    <SCMHeader title="对账单" right="说明">
      <Text style={{ textAlign: 'center' }}>标题下的内容</Text>
    </SCMHeader>
    <SCMHeader title="方角" roundedCornerRadius={0} shadow={false} statusBar={false} />
    <SCMImageHeader title="我的拜访" statusBar={false} />
    <ZVHeader title="送货预约" right="历史" />
    <NavBar navTitle="商品报价" rightTitle="报价周期" />
    <NavBar navTitle="一个很长很长很长很长很长的标题" leftTitle="返回" LeftExchange />
    <AppNavigationBar title="罚款单" leftIcon={<BackArrow />} rightNavItem={<Text>筛选　</Text>} />
    <PageNavBar title="消息通知" rightBtn="全部已读" rightBtnStyle={{ color: '#0DAF52' }} />
  </View>
);

export default {
  name: 'SCMHeader, SCMImageHeader, ZVHeader, NavBar, AppNavigationBar',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
