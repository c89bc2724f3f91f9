export { DepositsAccountYieldsNavigator } from './DepositsAccountYieldsNavigator'
export { Components as YieldsComponents } from './entry/Components'
