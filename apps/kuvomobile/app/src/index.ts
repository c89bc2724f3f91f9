import './entry'
