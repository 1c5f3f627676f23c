// The building blocks of the older screens. This `NavBar` takes `navTitle`; the one in `appComponents` takes
// `title`.
export { Button } from './Button';
export { NavBar } from './headers/NavBar';
export { SpacingView } from './SpacingView';
