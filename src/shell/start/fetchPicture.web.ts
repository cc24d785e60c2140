/** Fills the browser's store only: to unpack hundreds of pictures would take seconds. */
export const fetchPicture = (uri: string): Promise<unknown> =>
  fetch(uri).then((reply) => reply.blob());
