import { brandColour } from '@zv/app-theme';

/** Named colours that screens read as plain values. */
export const color = {
  theme: brandColour,
  tabBarBackgroundColor: '#FFFFFF',
  bgCorF: '#FFFFFF',
  subPageActiveTextColor: brandColour,
  grayT: '#999999',
  subPageInactiveTextColor: '#333333',
  border: '#e0e0e0',
  statusTColorGreen: '#0DAF52',
  background: '#f3f3f3',
  statusBgColorGreen: '#D2F7DF',
  fontColor: '#333333',
  statusTColorBlue: '#1779DC',
  statusRed: '#FC6464',
  statusBgColorBlue: '#DEF2FC',
  statusOrange: '#F28A22',
  statusTColorRed: '#F54235',
  statusYellow: '#F5AB2E',
  statusBgColorRed: '#FFEDEB',
  statusGreen: '#0DAF52',
  statusTColorOrange: '#F59735',
  statusBlue: '#61A0F5',
  statusBgColorOrange: '#FFF0C8',
  statusGray: '#61A0F5',
};
