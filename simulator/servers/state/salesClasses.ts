/** The classes of a supplier's goods, for its sales tasks. */
export const salesClasses = [
  {
    id: 1,
    name: '蔬菜',
    class2List: [
      { id: 11, name: '叶菜类' },
      { id: 12, name: '根茎类' },
    ],
  },
  { id: 2, name: '水果', class2List: [{ id: 21, name: '瓜果类' }] },
];
