export { Announcement, useAnnouncement } from './Announcement';
