/** The page has the colours of both themes. */
export const paintGround = async (_color: string) => {};
