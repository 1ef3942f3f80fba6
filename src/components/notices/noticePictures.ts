/** The pictures that tell how something went. */
export const notificationCheckImage = require('../../assets/illustrations/noticeCheck.svg');
export const notificationWarningImage = require('../../assets/illustrations/noticeWarning.svg');
export const notificationErrorImage = require('../../assets/illustrations/noticeError.svg');
