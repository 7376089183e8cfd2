import { DEVICE_LOCAL, MESSAGES, RULES, type RuleName } from './validation-rules';

/** The order in which the rules are written decides which message the member reads. */
export type ValidationRules = { [Name in RuleName]?: unknown };

interface ValidationResult {
  errorMessage: string | null;
  error: boolean;
}

function passes(value: unknown, name: string, parameter: unknown): boolean {
  const rule = RULES[name as RuleName];
  if (!rule) return true;
  // A missing value is matched as the word "undefined", which only patterns for letters let through.
  if (rule instanceof RegExp) return rule.test(String(value));
  try {
    return rule(parameter, value);
  } catch {
    return true;
  }
}

function validateRegex(
  value: unknown,
  name: string,
  parameter: unknown,
): ValidationResult | undefined {
  if (passes(value, name, parameter)) return undefined;
  return { errorMessage: MESSAGES[DEVICE_LOCAL][name as RuleName], error: true };
}

function validate(value: unknown, rules: ValidationRules): ValidationResult {
  for (const [name, parameter] of Object.entries(rules)) {
    const failure = validateRegex(value, name, parameter);
    if (failure) return failure;
  }
  return { errorMessage: null, error: false };
}

/** Every field gets its own verdict, also after another one has failed. */
function validateAll<Field extends string>(
  form: Record<Field, ValidationRules & { value?: unknown }>,
): Record<Field, ValidationResult> {
  const results = Object.entries<ValidationRules & { value?: unknown }>(form).map(
    ([field, { value, ...rules }]) => [field, validate(value, rules)],
  );
  return Object.fromEntries(results);
}

export const Validator = { validate, validateAll, validateRegex };
