import { nodeRequest } from './clients';

type Id = number | string;

/** The supplier's rating of one aspect of a delivery, such as the warehouse's service. */
export interface DeliveryRating {
  /** The aspect: 22 to 25. */
  system_type: number;
  name: string;
  /** 1 to 5; 0 while not rated. */
  star_score: number;
  /** The comment, the same for all aspects. */
  content?: string;
}

interface SignIn {
  /** The booked warehouse's id. */
  globalWarehouseId: Id;
  /** The booking's id. */
  bookingCode: Id;
  driverPhone?: string;
  latitude: number;
  longitude: number;
}

const commentsOf = (poId: Id) => `/orders/${encodeURIComponent(poId)}/comments`;

/** Orders, their ratings and the driver's sign-in on the second API server. */
export const orderNodeService = {
  fetchComments: (poId: Id) => nodeRequest<DeliveryRating[] | null>({ url: commentsOf(poId) }),

  submitComments: (poId: Id, comments: DeliveryRating[] | string) =>
    nodeRequest({ url: commentsOf(poId), method: 'POST', data: { comments } }),

  orderList: ({ itemStatus, exceptionStatus }: { itemStatus?: Id; exceptionStatus?: Id }) =>
    nodeRequest({ url: '/order/list', params: { itemStatus, exceptionStatus } }),

  signinFromApp: (signIn: SignIn) => {
    const { globalWarehouseId, bookingCode, driverPhone, latitude, longitude } = signIn;
    return nodeRequest({
      url: '/booking/signinFromApp',
      method: 'POST',
      data: { globalWarehouseId, bookingCode, driverPhone, latitude, longitude },
    });
  },
};
