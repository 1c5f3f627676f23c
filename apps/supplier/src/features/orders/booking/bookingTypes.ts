/** By an order's `bType`. */
export const orderTypes: Record<number, string | undefined> = {
  1: '预采',
  2: '晨采',
  3: '补采',
  4: '直采',
  5: 'pop预采',
  31: '司机补采',
};

/** By a booked line's `bookType`. */
export const bookingTypes: Record<number, string | undefined> = {
  1: '正常预约',
  2: '固定预约',
  3: '紧急预约',
  4: 'RDC预约',
};
/** A delivery of this type can't be cancelled or booked again in the app. */
export const rdcBooking = 4;
