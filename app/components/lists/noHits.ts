/** What a search without a hit says. */
export const noHits = (text: string) => `没有搜索到“${text}"的信息`;
