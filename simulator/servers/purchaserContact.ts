/** The platform's purchaser, whom applicants name in their application. */
export const purchaserContact = { id: 5012, name: '周明远', code: 'ZW0618', phone: '13911112222' };
