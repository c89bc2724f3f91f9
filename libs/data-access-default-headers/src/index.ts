export { getDefaultAuthToken, removeSessionHeaders, setDefaultHttpHeaders } from './defaultHeaders'
