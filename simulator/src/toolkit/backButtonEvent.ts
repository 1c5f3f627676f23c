/** The button beside the phone sends this event into the phone's page. */
export const backButtonEvent = 'phone:back';
