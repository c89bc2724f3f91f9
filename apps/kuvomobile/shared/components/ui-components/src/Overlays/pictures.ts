// On phones a picture without a label is left out by itself.
export {}
