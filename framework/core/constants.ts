/** The app's version per system; the first launch of each is remembered under it. */
export const version = { ios: '3.0.5', android: '3.0.5', web: '3.0.5' };

/** A person's name: no digits, no line breaks, no punctuation that a name can't hold. */
export const userNameRegOfKL = /^[^\d\r\n~!@#$^&*()=\\+\-{}':;,.<>?|！￥…（）—【】‘；：”“。，、？]*$/;
