import { Platform } from 'react-native';
import { Tracer } from './Tracer';
import { TracerStorage } from './TracerStorage';
import { TracerXhr } from './TracerXhr';

export const tracer = new Tracer({
  config: {
    app_system: Platform.OS === 'ios' ? 'ios' : 'android',
    app_runtime: 'rn',
    os: Platform.OS,
  },
  xhr: new TracerXhr(),
  storage: new TracerStorage(),
});
