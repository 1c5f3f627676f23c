import { api } from '../../../core/server/api';
import { taken } from '../../../core/server/envelope';

interface Termination {
  /** The signed letter's file id. */
  applyPics: string;
  /** The cities that are left, by their suppliers, joined by commas. */
  supplierIds: string;
  quitReason: string;
}

export const submitWalkOff = (termination: Termination) => taken(api.submitWalkOff({ ...termination }));
