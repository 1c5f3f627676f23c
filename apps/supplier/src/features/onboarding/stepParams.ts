/** How the screens of the application open each other. */
export const stepParams = { _AndroidView: { fullScreen: true, isTextBlack: true } };
