/*
 * Checks the addresses and bodies that the order operations pass to a mocked `nodeRequest`.
 */
import { nodeRequest } from './clients';
import { orderNodeService } from './orderNodeService';

jest.mock('./clients', () => ({ nodeRequest: jest.fn() }));

const sent = () => jest.mocked(nodeRequest).mock.lastCall![0];

test('an id that looks like a path or a query stays one part of the address', () => {
  // Unencoded, the slashes, `?` and `#` would lead to another address. The dots may stay, as they
  // no longer stand between slashes.
  orderNodeService.fetchComments('7/../8?all=1#x');
  expect(sent().url).toBe('/orders/7%2F..%2F8%3Fall%3D1%23x/comments');
  orderNodeService.submitComments(20417, []);
  expect(sent()).toEqual({ url: '/orders/20417/comments', method: 'POST', data: { comments: [] } });
});

test('the sign-in sends its own fields and nothing else of the record', () => {
  const signIn = {
    globalWarehouseId: 11,
    bookingCode: 5,
    driverPhone: '13800000001',
    latitude: 39.8,
    longitude: 116.3,
  };
  // `name` belongs to the booking but not to the sign-in, so it must not be sent.
  const booking = { ...signIn, name: '一号仓' };
  orderNodeService.signinFromApp(booking);
  expect(sent().data).toEqual(signIn);
});
