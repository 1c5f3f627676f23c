// The page frame and its parts. This `NavBar` takes `title`; the one in `screenComponents` takes `navTitle`.
export { Button } from './Button';
export { RefreshList } from './lists/RefreshList';
export { AlertModal } from './overlays/AlertModal';
export { Overlay } from './overlays/Overlay';
export { Body } from './page/Body';
export { KeyboardAccessoryView } from './page/KeyboardAccessoryView';
export { NavBar } from './page/NavBar';
export { Page } from './page/Page';
export { ZVTextInput } from './page/ZVTextInput';
export { ScrollTabBar } from './tabs/ScrollTabBar';
export { TabBarItem } from './tabs/TabBarItem';
