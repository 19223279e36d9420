/** By path: what a server answers to the values that it is sent. */
export type Replies = Readonly<Record<string, (values: Readonly<Partial<Record<string, string>>>) => object | string>>;
