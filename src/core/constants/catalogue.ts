import { accessOptions } from './access-options';
import { MODULES_ACCESS } from './access-table';
import { addresses } from './addresses';
import { credentials } from './credentials';
import { parameters } from './parameters';
import { pictures } from './pictures';
import type { RemoteOnlyConstants } from './remote-constants';
import { requestValues } from './request-values';
import { servicePaths } from './service-paths';
import { storageKeys } from './storage-keys';
import { accessTexts } from './texts/access';
import { accountTexts } from './texts/account';
import { authorisationsTexts } from './texts/authorisations';
import { healthTexts } from './texts/health';
import { identityTexts } from './texts/identity';
import { insuranceTexts } from './texts/insurance';
import { invoicesTexts } from './texts/invoices';
import { navigationTexts } from './texts/navigation';
import { passwordsTexts } from './texts/passwords';
import { paymentsTexts } from './texts/payments';
import { plansTexts } from './texts/plans';
import { sessionTexts } from './texts/session';
import { sharedTexts } from './texts/shared';
import { vouchersTexts } from './texts/vouchers';

/**
 * Every constant with its built-in value. Read `GlobalData.StringConstants` instead, which the
 * remote lists change, unless a remote value must not reach the reader. The remote lists know the
 * constants by these names, so the misspelt ones stay.
 */
export const builtInConstants = Object.freeze({
  ...storageKeys,
  ...parameters,
  ...requestValues,
  ...servicePaths,
  ...addresses,
  ...credentials,
  ...pictures,
  ...accessOptions,
  MODULES_ACCESS,
  ...sharedTexts,
  ...accessTexts,
  ...sessionTexts,
  ...navigationTexts,
  ...passwordsTexts,
  ...identityTexts,
  ...authorisationsTexts,
  ...paymentsTexts,
  ...invoicesTexts,
  ...plansTexts,
  ...vouchersTexts,
  ...healthTexts,
  ...insuranceTexts,
  ...accountTexts,
});

type BuiltInConstants = typeof builtInConstants;

/** A remote value is a text, whatever the built-in one is. */
type Merged<Value> = [Value] extends [string | number | boolean | readonly string[]]
  ? Value | string
  : Value;

export type StringConstantsMap = {
  readonly [Key in keyof BuiltInConstants]: Key extends keyof typeof storageKeys
    ? BuiltInConstants[Key]
    : Merged<BuiltInConstants[Key]>;
} & RemoteOnlyConstants;
