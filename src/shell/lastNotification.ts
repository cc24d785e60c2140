export {
  clearLastNotificationResponse as forgetNotification,
  useLastNotificationResponse as useLastNotification,
} from "expo-notifications";
