import {
  getAddressHint,
  getLandMarkHint,
  getPincodeError,
  getPincodeHint,
  isInValidPostalCode,
  isValidAddress,
  isValidEmail,
  isValidPhoneNumber,
  isValidUpi,
} from '@/utils/validation';

/** What shoppers may type, and the hints of the address forms. */
export const ValidationUtils = {
  isValidAddress,
  getPincodeHint,
  getPincodeError,
  getLandMarkHint,
  getAddressHint,
  isInValidPostalCode,
  isValidEmail,
  isValidUpi,
  isValidPhoneNumber,
};
