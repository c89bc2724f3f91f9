/** No browser hands over links of the app's own scheme: there one is given to the page, as `/?link=zurezova%3A%2F%2F…`. */
export const openingLink = async () => new URLSearchParams(window.location.search).get('link')

export const onSystemLink = () => () => {}
