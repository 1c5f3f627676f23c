// The building blocks of the older screens. Their `NavBar` takes `navTitle`; that of `appComponents` takes `title`.
export { Button } from './Button';
export { NavBar } from './headers/NavBar';
export { SpacingView } from './SpacingView';
