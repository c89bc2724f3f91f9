// The phone's script engine doesn't know plural forms, and without them every counted text would read wrong.
import '@formatjs/intl-pluralrules/polyfill-force.js'
import '@formatjs/intl-pluralrules/locale-data/es.js'
