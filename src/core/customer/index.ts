export { BillingAccount, BillingAccounts, PackageStatus } from './BillingAccounts';
export { Customer } from './Customer';
export { Portfolio } from './Portfolio';
export * from './profile';
export * from './selectors';
