/*
 * Stacks the header bars of the supplier app for comparison, each with sample titles. Demo keeps
 * no state: it renders fixed props, and the one handler passed here is empty. Several headers
 * appear more than once or with optional props set, to show their variants, such as a long title
 * beside a left title.
 */
import { StyleSheet, Text } from 'react-native';
import { AppNavigationBar, NavItem } from '../../../../apps/supplier/src/ui/headers/AppNavigationBar';
import { HeaderBackButton } from '../../../../apps/supplier/src/ui/headers/HeaderBackButton';
import { NavBar } from '../../../../apps/supplier/src/ui/headers/NavBar';
import { SCMHeader } from '../../../../apps/supplier/src/ui/headers/SCMHeader';
import { SCMImageHeader } from '../../../../apps/supplier/src/ui/headers/SCMImageHeader';
import { SceneryHeader } from '../../../../apps/supplier/src/ui/headers/SceneryHeader';
import { ZVHeader } from '../../../../apps/supplier/src/ui/headers/ZVHeader';
import { NavBar as PageNavBar } from '../../../../apps/supplier/src/ui/page/NavBar';
import { BackArrow } from '../../../../apps/supplier/src/ui/pictures/BackArrow';
import { CalendarIcon } from '../../../../apps/supplier/src/ui/pictures/lineIcons';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * Two different components are called NavBar. The one from ui/page is imported as PageNavBar, and
 * they aren't interchangeable: the one from ui/headers reads navTitle and rightTitle, the other
 * title and rightBtn.
 */
const Demo = () => (
  <>
    <Piece name="SCMHeader" about="full-screen pages" style={styles.wide}>
      <SCMHeader title="对账单" right="说明">
        <Text style={styles.centred}>标题下的内容</Text>
      </SCMHeader>
      <SCMHeader title="方角" roundedCornerRadius={0} shadow={false} statusBar={false} />
    </Piece>
    <Piece name="SCMImageHeader" style={styles.wide}>
      <SCMImageHeader title="我的拜访" statusBar={false} />
    </Piece>
    <Piece name="SceneryHeader" about="the supplier's own pages" style={styles.wide}>
      <SceneryHeader title="终止合同" />
    </Piece>
    <Piece name="ZVHeader" style={styles.wide}>
      <ZVHeader title="送货预约" right="历史" />
    </Piece>
    <Piece name="NavBar" about="of ui/headers: takes navTitle" style={styles.wide}>
      <NavBar navTitle="商品报价" rightTitle="报价周期" />
      <NavBar navTitle="一个很长很长很长很长很长的标题" leftTitle="返回" LeftExchange />
    </Piece>
    <Piece name="NavBar" about="of ui/page: takes title" style={styles.wide}>
      <PageNavBar title="消息通知" rightBtn="全部已读" rightBtnStyle={{ color: '#0DAF52' }} />
    </Piece>
    <Piece name="AppNavigationBar" about="three areas for elements" style={styles.wide}>
      <AppNavigationBar
        title="罚款单"
        leftIcon={<BackArrow />}
        rightNavItem={<NavItem icon={<CalendarIcon />} accessibilityLabel="选择日期" />}
      />
    </Piece>
    <Piece name="HeaderBackButton">
      <HeaderBackButton onPress={() => {}} />
    </Piece>
  </>
);

/**
 * The negative margin widens a piece by 16 on both sides, so that the bars can run closer to the
 * screen's edges; the gap parts the variants within a piece.
 */
const styles = StyleSheet.create({
  wide: { gap: 12, marginHorizontal: -16 },
  centred: { textAlign: 'center' },
});

/**
 * NavBar stands here once for both components of that name. NavItem is listed too, although it has
 * no Piece of its own and is seen inside AppNavigationBar.
 */
export default {
  name: 'SCMHeader, SCMImageHeader, SceneryHeader, ZVHeader, NavBar, AppNavigationBar, NavItem, HeaderBackButton',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
