/** Has no full stop, because some texts continue the sentence. */
export const executionTimes =
  'Orders are executed after 2.30pm daily but your portfolio may not be updated until 7pm. Orders created ' +
  'after 2pm will be processed on the next business day'
