/** For the view around a row of a list that recycles its rows. Phones go by where a row stands. */
export const tabInOrder = (_listId: string, _index: number) => ({});
