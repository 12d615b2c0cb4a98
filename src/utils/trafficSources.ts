const WITH_BIO_PROGRAM = ['Instagram', 'TikTok', 'Twitter']

/** Whether a page suits those who come from there best; everybody else is better off with links of retailers. */
export const getSpecialColumn = (title: string) => WITH_BIO_PROGRAM.includes(title)
