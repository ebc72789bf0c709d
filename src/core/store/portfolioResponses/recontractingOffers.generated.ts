/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type RecontractingOffersQueryVariables = Exact<{ [key: string]: never; }>;


export type RecontractingOffersQuery = { sales: { bundles: Array<{ servicesContentKey: string | null, displayName: string | null, contractLength: number | null, offers: Array<{ id: string | null }> | null, price: { recurring: { amount: number | null, undiscountedAmount: number | null } | null, nonRecurring: { amount: number | null, undiscountedAmount: number | null } | null } | null }> | null } | null };
