import { api } from '../../../core/server/api';
import { taken } from '../../../core/server/envelope';

interface Termination {
  /** The signed letter's file id. */
  applyPics: string;
  /** The supplier ids of the cities to leave, joined by commas. */
  supplierIds: string;
  quitReason: string;
}

export const submitWalkOff = (termination: Termination) => taken(api.submitWalkOff({ ...termination }));
