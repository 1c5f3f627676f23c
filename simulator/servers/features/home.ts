import type { Handlers } from '../call';

export const supplier: Handlers = {
  '/public/zehengShow': () => ({ ZEHENG_SHOW: 'yes' }),
};

export const second: Handlers = {
  'GET /lanjing/salestask/classlist': () => [
    { id: 1, name: '蔬菜', class2List: [{ id: 11, name: '叶菜类' }] },
    { id: 2, name: '水果', class2List: [{ id: 21, name: '瓜果类' }] },
  ],
};
