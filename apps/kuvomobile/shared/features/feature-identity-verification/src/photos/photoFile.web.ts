/** In a browser a photo has no file: its path is the photo. It isn’t fetched, as requests are recorded by address. */
export async function storePhoto(path: string, address: string) {
  const bytes = Uint8Array.from(atob(path.slice(path.indexOf(',') + 1)), (letter) => letter.charCodeAt(0))
  const body = new Blob([bytes], { type: 'image/jpeg' })
  return (await fetch(address, { method: 'PUT', headers: { 'content-type': 'image/jpeg' }, body })).status
}

export async function deletePhoto(_path: string) {}

export async function deleteLeftPhotos() {}
