import { ValidationError } from 'yup';
import { passwordStrengthSchema } from './wifiRules';

/** The value of each level is the number of coloured bars. */
export enum PasswordStrength {
  INVALID,
  WEAK,
  FAIR,
  GOOD,
  STRONG,
}

export function checkPasswordStrength(password?: string): PasswordStrength {
  try {
    passwordStrengthSchema.validateSync({ password }, { abortEarly: false });
  } catch (failure) {
    if (ValidationError.isError(failure)) {
      const criteriaMet = failure.errors.length;
      return Math.max(PasswordStrength.WEAK, criteriaMet - 1);
    }
  }
  return PasswordStrength.INVALID;
}
