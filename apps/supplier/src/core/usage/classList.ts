import { nodeRequest } from '../server/clients';

interface BusinessClass {
  id: number;
  name: string;
}

/** A first-level class of goods that the supplier deals in. */
export interface FirstLevelClass extends BusinessClass {
  class2List: BusinessClass[];
}

export const getClasslist = () =>
  nodeRequest<FirstLevelClass[]>({ url: '/lanjing/salestask/classlist', method: 'GET' });
