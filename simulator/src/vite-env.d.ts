/// <reference types="vite/client" />

declare module 'react-native-web' {
  export * from 'react-native';
}

declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js' {
  /** The view that currently holds the touch. */
  export function getResponderNode(): HTMLElement | null;
  /** Takes the touch away from the view that holds it. */
  export function terminateResponder(): void;
}
