/** The platform's purchaser whom an applicant names. */
export const purchaserContact = { id: 5012, name: '周明远', code: 'ZW0618', phone: '13911112222' };
