/** What a list that is pulled down says above its rows. */
export const pullText = (refreshing: boolean, isEnough = false) => {
  if (refreshing) return '拼命加载中...';
  return isEnough ? '松开刷新数据' : '下拉刷新';
};
