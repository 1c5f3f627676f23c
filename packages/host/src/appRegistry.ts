import { AppRegistry } from 'react-native';

const appSep = '---*>>>';

/** Registers a business line's component with the host; development hosts tell business lines apart by name. */
export const ZVAppRegistry = {
  registerComponent(
    businessLine: string,
    componentName: string,
    provider: Parameters<typeof AppRegistry.registerComponent>[1],
    section?: boolean,
  ): string {
    const name = __DEV__ ? `${businessLine}${appSep}${componentName}` : componentName;
    return AppRegistry.registerComponent(name, provider, section);
  },
};
